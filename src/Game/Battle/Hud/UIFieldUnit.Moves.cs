using System.Collections;
using Game.Battle.Skills;
using Game.Battle.Units;
using Game.Services;
using QvEngine;
using QvEngine.Animation.Clips;
using QvEngine.Animation.Tweens;
using QvEngine.Layouts;
using QvEngine.Routines;
using QvValues;

namespace Game.Battle.Hud;

/// <content>How the figure moves: when it comes, is hit, strikes, falls, or grows.</content>
public abstract partial class UIFieldUnit
{
    protected const string SoundFolder = "Sounds/Ingame/";

    protected const float ShakeWidth = 8;
    protected const float ShakeSeconds = 0.35f;
    private const float FlashSeconds = 0.1f;
    private const float SpawnDelay = 0.15f;
    private const float SpawnSeconds = 0.28f;
    private const float BarSeconds = 0.3f;
    private const float DeathSeconds = 0.4f;

    /// <summary>Until then one sees the unit drop off.</summary>
    private const float FallSeconds = 0.85f;
    private const float GrowSeconds = 1;
    private static readonly Color HitLight = new(0.7f, 0.16f, 0.1f);

    private Tween? _coming;

    /// <summary>The movement between all others.</summary>
    protected virtual string Rest => "idle";

    public override bool HasCome => _coming is not { IsAlive: true };

    /// <summary>Ends when the next one may follow: a crowd comes in a row, but not one by one.</summary>
    public override IEnumerator Spawn()
    {
        yield return Wait.Seconds(SpawnDelay);
        if (_ring != null) _ring.SetActive(true);
        _statusBar.FadeAlpha(1, BarSeconds);
        _coming = _canvasGroup.FadeTo(1, SpawnSeconds);
    }

    public override void Negative()
    {
        const int Over = 1;
        _figure.Play("hit", false, Over);
        _figure.QueueFadeOut(Over, FlashSeconds);
        _figure.SetDark(HitLight, FlashSeconds, fades: true);
        _figure.Transform.Shake(ShakeWidth, ShakeSeconds);
    }

    public override IEnumerator Dead(UnitBase unit)
    {
        yield return base.Dead(unit);
        _raycaster.TakesTouches = false;
        if (_ring != null) _ring.SetActive(false);
        _statusBar.Clear();
        if (_figure.HasAnimation("fall")) _figure.Play("fall", false);
        var group = new EnumeratorThread(this);
        group.Run(DeathAnim());

        // A unit that is called back meanwhile ends this by being seen again.
        yield return _canvasGroup.FadeTo(0, DeathSeconds).SetEase(Ease.Linear).SetDelay(FallSeconds);
        yield return group.Wait();
    }

    public override void Revive(long addedHp, long curHp, long maxHp, long curMp, long maxMp)
    {
        base.Revive(addedHp, curHp, maxHp, curMp, maxMp);
        Tween.KillAll(_canvasGroup);
        _canvasGroup.Alpha = 1;
        _figure.Play(Rest);
        _statusBar.FadeAlpha(1, BarSeconds);
        if (_ring != null) _ring.SetActive(true);
        _raycaster.TakesTouches = true;
    }

    public override IEnumerator UseSkill(ActiveSkillType skillType, IReadOnlyList<FxHits> funcHits)
    {
        string move = skillType == ActiveSkillType.Mana && _figure.HasAnimation("skill") ? "skill" : "attack";
        if (Canvases.Field is var field && field != null) field.MoodToDark();
        var strike = _figure.Play(move, false);
        _figure.Queue(Rest);
        yield return ShowHits(funcHits);
        for (float left = strike?.Length ?? 0; left > 0 && _figure.Current() == strike; left -= Time.Delta) yield return null;
        if (field != null) field.MoodToNormal();
    }

    public override IEnumerator PlayLevelUpFx() => Grow("Fx/Battle/LevelUpBody");

    public override IEnumerator PlayGradeUpFx() => Grow("Fx/Battle/GradeUpBody");

    /// <summary>An effect of this unit on one of the battle's canvases. It ends by itself.</summary>
    protected GameObject Place(string path, System.Numerics.Vector2 position, CanvasLayer layer)
    {
        var effect = LayoutLibrary.Load(path).Create(Canvases[layer].GameObject);
        effect.Transform.Position = position;
        return effect;
    }

    /// <summary>What is seen and heard beside the figure when it falls.</summary>
    protected abstract IEnumerator DeathAnim();

    /// <summary>Waits until the effect is nearly over: the rest may go on while the battle does.</summary>
    protected IEnumerator CoDeathAnim(string name)
    {
        var effect = Place("Fx/fx_ingame/fx_death/" + name, BottomPos, CanvasLayer.FieldUnitStatus);
        float seconds = effect.Get<ClipPlayer>() is var player && player != null && player.Find() is { } clip ? clip.Length : DeathSeconds;
        yield return Wait.Seconds(Math.Max(0, seconds - DeathSeconds));
        CallLater(DeathSeconds, effect.Destroy);
    }

    /// <summary>Takes away what says how the unit is.</summary>
    protected void HideSigns()
    {
        _statusBar.FadeAlpha(0, 0);
        if (_ring != null) _ring.SetActive(false);
    }

    private void Hide()
    {
        _canvasGroup.Alpha = 0;
        HideSigns();
    }

    private IEnumerator Grow(string bodyFx)
    {
        Place("Fx/Battle/LevelHpBar", _statusBar.Transform.Position, CanvasLayer.Fx);
        Place(bodyFx, CenterPos, CanvasLayer.Fx);
        yield return Wait.Seconds(GrowSeconds);
    }
}
