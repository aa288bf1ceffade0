using System.Collections;
using Game.Battle.Effects;
using Game.Battle.Skills;
using Game.Battle.Units;
using Game.MetaTable;
using Game.Services;
using QvCore.Puzzle.Common;
using QvEngine;
using QvMetaTable.Defines;

namespace Game.Battle.Flow;

/// <summary>
/// What fighters, teams and skills ask of the battle around them. The stage manager answers in the game; a test answers for itself and
/// fights without a scene, a board or a picture.
/// </summary>
public interface IBattle
{
    MetaTableManager Tables { get; }

    GameMode Mode { get; }

    TeamManager TeamManager { get; }

    BattleShow Show { get; }

    /// <summary>On this object run the routines of the battle, and with it they end.</summary>
    Component Runner { get; }

    /// <summary>
    /// Dodges, critical hits and random targets. Looks must not draw from it, so that a battle with the same seed and the same moves ends the same
    /// way with and without a picture.
    /// </summary>
    Random Dice { get; }

    EventManager EventManager { get; }

    /// <summary>How far the enemies' level lies above the heroes': the share by which it weakens the heroes and strengthens the enemies.</summary>
    float CorrectLevelGap();

    /// <summary>By which share all damage has grown, so that a fight between players comes to an end.</summary>
    float AdjustTieBreaker();

    /// <summary>What the developers' console does to all blows.</summary>
    BlowCheat Cheat => BlowCheat.None;

    /// <summary>By how much a raid has raised the damage of blocks that have the better colour.</summary>
    float StrongBlockBonus { get; }

    /// <summary>Whom a skill can mean.</summary>
    /// <param name="casterId">0 for nobody: a hero stands in for him.</param>
    /// <param name="selectedId">The unit that the player has chosen for this skill, or 0.</param>
    TargetInfo GetTargetInfo(long casterId, long selectedId);

    /// <summary>Whether the board has room for a skill that changes it.</summary>
    bool CanUsePuzzleSkill(FunctionType functionType, BlockType blockType);

    /// <summary>Lays another board.</summary>
    void SetMapAsset(string? mapAsset);

    /// <summary>An enemy uses its skill: everything from its first movement to its last victim.</summary>
    IEnumerator UseEnemySkill(FieldUnit caster, ActiveSkillType skillType);

    /// <summary>Lets the effects of the stage act.</summary>
    void InvokeStageEffect(FunctionTiming timing, List<FunctionHits> results);

    /// <summary>Shows who has fallen. Nobody waits for it.</summary>
    void RunDeadFx();

    /// <summary>Counts something of a fighter.</summary>
    void AddLog(LogValue type, long uId, long value);

    /// <summary>Counts a hit that has been applied.</summary>
    void Record(HitRecord type, HitInfo hit);
}
