using QvMetaTable.Defines;

namespace Game.Battle.Skills.Functions.Modifiers;

/// <summary>Another full mana.</summary>
public sealed class FunctionMp(float applyMpPct) : FunctionMaximum(StatType.Mp, applyMpPct);
