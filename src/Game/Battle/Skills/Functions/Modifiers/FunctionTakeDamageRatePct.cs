using QvCore.Puzzle.Common;
using QvCore.Puzzle.Ingame;
using QvEngine;
using QvMetaTable.Custom;
using QvMetaTable.Defines;
using QvMetaTable.Repositories;
using QvMetaTable.Tables;
using QvValues;

namespace Game.Battle.Skills.Functions.Modifiers;

/// <inheritdoc cref="IFunctionTakeDamageRatePct" />
public sealed class FunctionTakeDamageRatePct(float takeDamageRate) : IFunctionTakeDamageRatePct
{
    public float TakeDamageRate { get; } = takeDamageRate;
}
