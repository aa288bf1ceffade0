using System.Numerics;
using Game.Board;
using Game.Board.Views;
using Game.Board.Views.Gimmicks;
using Game.Services.Assets;
using QvCore.Puzzle.Common;
using QvEngine;
using QvEngine.Audio;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvValues;

namespace Showings.Practice;

/// <summary>
/// The meadow above the practice board. The light of each burst block flies to the hero of its colour, who strikes with it; when the
/// monsters have gone to bed the next ones come. Nobody can lose here.
/// </summary>
public sealed class PracticeField : Component
{
    private const int BlockDamage = 20;
    private const int ComboBonus = 4;
    private const int GunDamage = 90;
    private const float GunDelay = 0.1f;
    private const float PauseSeconds = 1.4f;

    /// <summary>In the order of the block colours.</summary>
    [Bind] private PracticeHero[] _heroes;
    [Bind] private PracticeMonster[] _monsters;
    [Bind] private PracticeMonster _boss;
    [Bind] private PracticeSparks _sparks;
    [Bind] private Text _txtWave;

    private int _wave;
    private bool _isBetweenWaves;

    /// <summary>Whom the heroes strike: the nearest one who is still awake.</summary>
    public PracticeMonster? Target
    {
        get
        {
            foreach (var monster in _monsters)
                if (monster.IsAwake) return monster;
            return _boss.IsAwake ? _boss : null;
        }
    }

    protected override void OnStarted()
    {
        GatlingBlockSpineAnimation.ImpactHeight = _monsters[0].Middle.Y;
        BeginWave();
    }

    protected override void OnFrame()
    {
        if (_isBetweenWaves || Target != null) return;
        _isBetweenWaves = true;
        foreach (var hero in _heroes) hero.Cheer();
        SoundEffects.Play("Sounds/Ingame/Ingame_Guild_Raid_Wave_Complete");
        CallLater(PauseSeconds, BeginWave);
    }

    /// <summary>A block bursts at a place after some seconds.</summary>
    public void Feed(BlockType color, Vector2 from, float delay, int combo)
    {
        if (HeroOf(color) is var hero && hero == null) return;
        var tint = QvClientPuzzlePropertyData.Instance.GetEffectBlockTypeColor(color);
        _sparks.Send(from, hero, BlockDamage + (ComboBonus * Math.Max(0, combo - 1)), tint, delay);
    }

    /// <summary>A gimmick acts.</summary>
    public void Fire(BlockTypeExt kind, Vector2 from)
    {
        if (kind is BlockTypeExt.EnemyCanon or BlockTypeExt.Magicbook)
            _sparks.Send(from, _heroes[Chance.Range(0, _heroes.Length)], -GunDamage, Color.Parse("#B45CF5"), GunDelay);
        else if (Target is var target && target != null && QvPuzzleUIUtils.ConvertBlockAnimationState(kind) != QvUIBlockAnimationState.None)
            _sparks.Send(from, target, GunDamage, Color.Parse("#FFA51F"), GunDelay);
    }

    /// <summary>The hero of a colour works a spell. Answers where it comes from.</summary>
    public Vector2 Cast(BlockType color)
    {
        var hero = HeroOf(color);
        if (hero == null) hero = _heroes[0];
        hero.Cast();
        return hero.Middle;
    }

    private PracticeHero? HeroOf(BlockType color) => ColorNames.IsColor(color) ? _heroes[color - BlockType.Red] : null;

    private void BeginWave()
    {
        _isBetweenWaves = false;
        _txtWave.Value = $"Wave {_wave + 1}";
        for (int i = 0; i < _monsters.Length; i++) _monsters[i].Appear(_wave);
        _boss.Appear(_wave);
        SoundEffects.Play("Sounds/Ingame/Ingame_Appear_Mob");
        _wave++;
    }
}
