using QvCore.Puzzle.Common;
using QvCore.Puzzle.Ingame;
using QvEngine;
using QvMetaTable.Custom;
using QvMetaTable.Defines;
using QvMetaTable.Repositories;
using QvMetaTable.Tables;
using QvValues;

namespace Game.Battle.Skills;

/// <summary>How one colour stands to another.</summary>
public enum ElementalComparity
{
    Equivalent,
    Advantage,
    Penalty,
}
