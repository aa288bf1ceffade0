using QvCore.Puzzle.Common;
using QvCore.Puzzle.Ingame;
using QvEngine;
using QvMetaTable.Custom;
using QvMetaTable.Defines;
using QvMetaTable.Repositories;
using QvMetaTable.Tables;
using QvValues;

namespace Game.Battle.Skills.Functions.Modifiers;

/// <inheritdoc cref="IFunctionTakeHealRatePct" />
public sealed class FunctionTakeHealRatePct(float takeHealRate) : IFunctionTakeHealRatePct
{
    public float TakeHealRate { get; } = takeHealRate;
}
