using Game.Battle.Skills.Functions.Control;
using Game.Battle.Skills.Functions.Modifiers;
using Game.Battle.Skills.Functions.Passives;
using Game.Battle.Skills.Functions.Shapes;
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

namespace Game.Battle.Units;

/// <summary>The two sets of a unit's values.</summary>
public enum StatCategory
{
    /// <summary>What the unit has at most, and what it is without any change.</summary>
    Base,
    Current,
}
