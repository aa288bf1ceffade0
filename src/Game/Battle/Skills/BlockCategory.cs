using QvCore.Puzzle.Common;
using QvCore.Puzzle.Ingame;
using QvEngine;
using QvMetaTable.Custom;
using QvMetaTable.Defines;
using QvMetaTable.Repositories;
using QvMetaTable.Tables;
using QvValues;

namespace Game.Battle.Skills;

/// <summary>In which way blocks strike.</summary>
public enum BlockCategory
{
    Missile,

    /// <summary>Four in a square.</summary>
    Line2x2,
    Normal,
    ButterflyHeal,
    EggHeal,
    DevilArrow,
}
