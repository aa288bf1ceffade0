using System.Globalization;
using QvEngine;
using QvEngine.Animation.Clips;
using QvEngine.Layouts;

namespace Game.Board.Views.Gimmicks;

/// <summary>
/// Plays the moving parts of a gimmick: at rest, in action, and its counter. They are sprites of the board's atlas under clips, so that
/// a gimmick is drawn in one batch with its neighbours. A clip or skin that the layout lacks is left out.
/// </summary>
public class GimmickBlockSpineAnimation : Component
{
    private const int CalmTurn = 4;

    private static readonly string[] TurnClips = ["", "turn1", "turn2", "turn3", "turn4"];
    private static readonly string[] TurnChangeClips = ["", "turn_change1", "turn_change2", "turn_change3", "turn4"];

    [Bind] private ClipPlayer _main;

    // A skin is a clip without length that sets sprites and colours.
    [Bind] private ClipPlayer? _skins;
    [Bind] private ClipPlayer? _counter;

    private int _curHp = 1;
    private int _curTurn = CalmTurn;
    private bool _endsWithClip;

    /// <summary>The gimmick itself. No clip turns it, so a battle may aim it: a gun points up at rest, that of the enemy down.</summary>
    public Transform MainSkeletonAni => _main.Transform;

    protected virtual string IdleClip => "idle";

    protected int CurTurn => _curTurn;

    protected override void OnCreated()
    {
        _main.Finished += OnMainFinished;
        if (_counter != null) _counter.Finished += _ => PlayIfAny(_counter, TurnClips[Math.Clamp(_curTurn, 0, CalmTurn)]);
    }

    protected override void OnShown() => PlayIdle();

    /// <summary>Shows it again after its end.</summary>
    public void ResetInfo()
    {
        _endsWithClip = false;
        _main.GameObject.SetActive(true);
        MainSkeletonAni.Rotation = 0;
        PlayIdle();
    }

    /// <summary>Plays a clip once. Then the gimmick rests again, or is gone if it has no hit points.</summary>
    public virtual void PlayAnimation(string clipName, float speedFactor = 1)
    {
        if (PlayIfAny(_main, clipName, speedFactor)) _endsWithClip = _curHp < 1 || clipName == QvBlockPropertyData.GetStateClipName(QvUIBlockAnimationState.DestroyBlock);
    }

    public virtual void SetSkinPerTurn(int turn)
    {
        _curTurn = turn;
        SetSkin(Math.Clamp(turn, 1, CalmTurn).ToString(CultureInfo.InvariantCulture));
        if (_counter == null) return;
        _counter.GameObject.SetActive(turn >= 1);
        PlayIfAny(_counter, TurnChangeClips[Math.Clamp(turn, 0, CalmTurn)]);
    }

    public void SetHP(int hp) => _curHp = hp;

    protected void SetSkin(string skinName) => PlayIfAny(_skins, skinName);

    protected void PlayIdle() => PlayIfAny(_main, IdleClip);

    private static bool PlayIfAny(ClipPlayer? player, string clipName, float speedFactor = 1)
    {
        if (player == null || player.Find(clipName) is not { } clip) return false;
        clip.Speed = speedFactor;
        player.Play(clipName);
        return true;
    }

    private void OnMainFinished(ClipState clip)
    {
        if (_endsWithClip) _main.GameObject.SetActive(false);
        else PlayIdle();
    }
}
