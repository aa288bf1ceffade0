using Game.Battle.Skills.Functions.Control;
using Game.Battle.Skills.Functions.Passives;
using Game.Battle.Skills.Functions.Shapes;
using Game.Battle.Units;
using Game.MetaTable;
using Game.Services;
using QvApiModels.Hero;
using QvCore.Custom;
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
