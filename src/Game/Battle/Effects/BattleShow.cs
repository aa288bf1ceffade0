using System.Collections;
using System.Numerics;
using Game.Battle.Hud;
using Game.Battle.Skills;
using Game.Battle.Units;
using QvCore.Puzzle.Common;
using QvEngine;
using QvMetaTable.Tables;

namespace Game.Battle.Effects;

/// <summary>
/// Everything that a battle shows beside its units' own views. As it is here it shows nothing and takes no time, which is how battles run without a
/// picture; the game's own overrides it. Nothing in it may change a unit: what it shows has happened already.
/// </summary>
public partial class BattleShow
{
    /// <summary>The view of a unit that has just come.</summary>
    public virtual UIUnitBase CreateView(UnitBase unit) => new GameObject($"Unit {unit.UId}").Add<UIUnitBase>();

    /// <summary>The name of the skill that a unit begins to use.</summary>
    public virtual void AnnounceSkill(UnitBase caster) { }

    /// <summary>The music and the entrance of a boss's next shape. It ends when the entrance hides the board, which may then change.</summary>
    public virtual IEnumerator IntroduceBoss(AdventBossData next)
    {
        yield break;
    }

    /// <summary>The voice and the guide of the shape in which a boss is met.</summary>
    public virtual IEnumerator GreetBoss(AdventBossData shape)
    {
        yield break;
    }

    /// <summary>The voice, the story and the guide of the shape that a boss has taken.</summary>
    public virtual IEnumerator TellBossStory(AdventBossData shape)
    {
        yield break;
    }

    /// <summary>An effect on a unit. No path means no effect, here and below.</summary>
    public virtual IEnumerator Play(string? fx, UnitBase unit)
    {
        yield break;
    }

    /// <summary>Takes away what is seen on a unit as long as it has a status effect.</summary>
    public virtual void CancelStatusEffect(int id, UnitBase unit) { }

    /// <summary>An effect with its hits, from the caster to everybody whom it has hit.</summary>
    public virtual IEnumerator Hit(string? fx, IReadOnlyList<HitInfo> hits, UnitBase caster)
    {
        yield break;
    }

    /// <summary>The parts of a skill, one after the other. What comes back to the caster and what stays with the victims is seen after the last.</summary>
    public virtual IEnumerator Hit(IReadOnlyList<FxHits> parts, UnitBase caster)
    {
        foreach (var (fx, hits) in parts) yield return Hit(fx, hits, caster);
    }

    /// <summary>What a hit has led to: answers to a death above all.</summary>
    public virtual IEnumerator AnotherHit(HitInfo hit)
    {
        yield break;
    }

    /// <summary>The number of health that a unit gets without a hit.</summary>
    public virtual void ShowHeal(UnitBase unit, long heal) { }

    /// <summary>Mana on its way from a block to a hero.</summary>
    /// <param name="arrived">Must be called once, also when the flight ends early.</param>
    public virtual void FlyMana(BlockType blockType, Vector2 startPos, float delay, UnitBase hero, Action arrived) => arrived();
}
