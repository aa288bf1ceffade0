using Game.Battle.Skills.Functions.Modifiers;
using Game.Battle.Skills.Functions.Passives;
using Game.Battle.Skills.Functions.Shapes;
using Game.Battle.Units;
using QvMetaTable.Defines;
using QvMetaTable.Repositories;
using QvMetaTable.Tables;
using QvValues;

namespace Game.Battle.Skills.Functions;

/// <summary>Has taken status effects away.</summary>
public interface IFunctionRemoveSEs : IFunctionBase
{
    IReadOnlyList<StatusEffect> RemovedStatusEffects { get; }
}
