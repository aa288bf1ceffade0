using QvCore.Puzzle.Common;
using QvCore.Puzzle.Ingame;
using QvEngine;
using QvMetaTable.Custom;
using QvMetaTable.Defines;
using QvMetaTable.Repositories;
using QvMetaTable.Tables;
using QvValues;

namespace Game.Battle.Skills.Functions.Modifiers;

/// <summary>Changes the damage of missiles by a share.</summary>
public sealed class FunctionMissileDamageRatePct(float missileDamageRate) : IHaveFunction
{
    public float MissileDamageRate { get; } = missileDamageRate;
}
