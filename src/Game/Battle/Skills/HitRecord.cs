using QvCore.Puzzle.Common;
using QvCore.Puzzle.Ingame;
using QvEngine;
using QvMetaTable.Custom;
using QvMetaTable.Defines;
using QvMetaTable.Repositories;
using QvMetaTable.Tables;
using QvValues;

namespace Game.Battle.Skills;

/// <summary>Who stands behind a hit.</summary>
public enum HitRecord
{
    /// <summary>Blocks, and the attacks of enemies.</summary>
    UnitNormal,
    UnitSkill,
    Helper,
    StageEffect,
}
