using QvMetaTable.Defines;

namespace Game.Data;

/// <summary>One of a player's strongest heroes.</summary>
public readonly record struct UserPower(int UnitResourceId, int UnitCostumeMetaId, int BattlePower, ColorType Color);
