using QvCore.Puzzle.Common;
using QvCore.Puzzle.Ingame;
using QvEngine;
using QvMetaTable.Custom;
using QvMetaTable.Defines;
using QvMetaTable.Repositories;
using QvMetaTable.Tables;
using QvValues;

namespace Game.Battle.Units;

/// <summary>The sides of a battle.</summary>
public enum TeamType
{
    /// <summary>The player's heroes.</summary>
    Card,

    /// <summary>The enemies.</summary>
    Field,
}
