using Game.Battle.Units;

namespace Game.Battle.Skills.Functions;

/// <summary>
/// One thing that a skill, a block, a boost or a status effect does to a unit. What it can do shows in the interfaces that it has; the rules ask a unit
/// for them with <see cref="UnitBase.Functions{T}"/>. The same object lies in the hit, in the status effect and on the unit: never copy one.
/// </summary>
public interface IFunctionBase;
