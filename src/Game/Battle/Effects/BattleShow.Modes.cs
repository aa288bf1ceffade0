using System.Collections;
using Game.Battle.Units;
using QvCore.Puzzle.Common;
using QvMetaTable.Defines;
using QvMetaTable.Tables;

namespace Game.Battle.Effects;

/// <content>What only some modes have.</content>
public partial class BattleShow
{
    /// <summary>One of the three stars of a floor.</summary>
    public virtual void ShowStar(int place, TowerStar star) { }

    /// <summary>All that a raid's boss has lost in this battle.</summary>
    public virtual void ShowTotalDamage(long damage) { }

    /// <summary>The end of a guild's raid.</summary>
    public virtual IEnumerator PlayRaidLogo()
    {
        yield break;
    }

    /// <summary>The icon of a condition that the stage puts on the battle.</summary>
    /// <param name="id">Row of stage_effect_data.</param>
    /// <param name="turns">The turns until it acts, or 0 for one that counts none.</param>
    public virtual void ShowStageEffect(int id, int turns) { }

    /// <summary>A counted condition acts now; its next turns are shown afterwards.</summary>
    public virtual void ActivateStageEffect(int id) { }

    /// <summary>The player gets to know the condition before the first turn.</summary>
    public virtual IEnumerator IntroduceStageEffect(StageEffectData row)
    {
        yield break;
    }

    /// <summary>The condition has ended the battle.</summary>
    public virtual IEnumerator ShowTimeOver(StageEffectType type)
    {
        yield break;
    }

    /// <summary>How mad the clowns of an island are.</summary>
    public virtual void ShowMadness(int madness) { }

    /// <summary>How far a hero's curse has come.</summary>
    public virtual void ShowCurse(UnitBase hero, int step) { }

    /// <summary>A clown is after a hero.</summary>
    /// <param name="leftTurn">When it strikes. Below 0 it is gone.</param>
    public virtual void ShowClown(UnitBase hero, BlockType clown, int leftTurn) { }

    /// <summary>The stage is about to cave in.</summary>
    public virtual void ShakeBoard() { }

    /// <param name="rate">The share by which all damage has grown.</param>
    public virtual void ShowTieBreaker(int turn, float rate) { }
}
