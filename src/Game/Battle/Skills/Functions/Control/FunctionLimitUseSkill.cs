using QvCore.Puzzle.Common;
using QvCore.Puzzle.Ingame;
using QvEngine;
using QvMetaTable.Custom;
using QvMetaTable.Defines;
using QvMetaTable.Repositories;
using QvMetaTable.Tables;
using QvValues;

namespace Game.Battle.Skills.Functions.Control;

/// <inheritdoc cref="IFunctionLimitUseSkill" />
public sealed class FunctionLimitUseSkill : IFunctionLimitUseSkill;
