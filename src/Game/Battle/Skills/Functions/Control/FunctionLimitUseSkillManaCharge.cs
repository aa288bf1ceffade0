using QvCore.Puzzle.Common;
using QvCore.Puzzle.Ingame;
using QvEngine;
using QvMetaTable.Custom;
using QvMetaTable.Defines;
using QvMetaTable.Repositories;
using QvMetaTable.Tables;
using QvValues;

namespace Game.Battle.Skills.Functions.Control;

/// <summary>Its unit gets no mana and cannot use its mana skill.</summary>
public sealed class FunctionLimitUseSkillManaCharge : IFunctionLimitManaCharge, IFunctionLimitUseSkill;
