using QvCore.Puzzle.Common;
using QvCore.Puzzle.Ingame;
using QvEngine;
using QvMetaTable.Custom;
using QvMetaTable.Defines;
using QvMetaTable.Repositories;
using QvMetaTable.Tables;
using QvValues;

namespace Game.Battle.Skills.Functions.Control;

/// <summary>Its unit gets no mana.</summary>
public interface IFunctionLimitManaCharge : IHaveFunction;
