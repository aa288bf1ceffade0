using QvCore.Puzzle.Common;
using QvCore.Puzzle.Ingame;
using QvEngine;
using QvMetaTable.Custom;
using QvMetaTable.Defines;
using QvMetaTable.Repositories;
using QvMetaTable.Tables;
using QvValues;

namespace Game.Battle.Units;

/// <summary>Whether a status effect has begun.</summary>
public enum StatusEffectState
{
    /// <summary>It waits for the end of the phase in which it acts first.</summary>
    Reserved,
    Invoked,
}
