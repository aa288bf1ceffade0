using Game.Battle.Skills.Functions.Modifiers;
using Game.Battle.Skills.Functions.Passives;
using Game.Battle.Skills.Functions.Shapes;
using Game.Battle.Units;
using QvMetaTable.Defines;
using QvMetaTable.Repositories;
using QvMetaTable.Tables;
using QvValues;

namespace Game.Battle.Skills.Functions;

/// <summary>Takes mana: its amount is negative.</summary>
public sealed class FunctionManaDamage(long manaDamage) : IApplyFunction
{
    public long ManaDamage { get; } = manaDamage;

    public void Apply(UnitBase unit) => unit.AddMp(ManaDamage, out _);
}
