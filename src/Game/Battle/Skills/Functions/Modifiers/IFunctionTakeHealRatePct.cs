using QvCore.Puzzle.Common;
using QvCore.Puzzle.Ingame;
using QvEngine;
using QvMetaTable.Custom;
using QvMetaTable.Defines;
using QvMetaTable.Repositories;
using QvMetaTable.Tables;
using QvValues;

namespace Game.Battle.Skills.Functions.Modifiers;

/// <summary>Changes the health that its unit gets by a share.</summary>
public interface IFunctionTakeHealRatePct : IHaveFunction
{
    float TakeHealRate { get; }
}
