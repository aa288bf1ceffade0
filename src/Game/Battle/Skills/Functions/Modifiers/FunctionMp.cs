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

namespace Game.Battle.Skills.Functions.Modifiers;

/// <summary>Another full mana.</summary>
public sealed class FunctionMp(float applyMpPct) : FunctionMaximum(StatType.Mp, applyMpPct);
