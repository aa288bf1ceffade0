using Game.Ui.Tooltips;
using QvMetaTable.Tables;

namespace Game.Features.Decks;

/// <summary>A hero of another player.</summary>
/// <param name="IsGrayScale">Beaten already.</param>
public sealed record EnemyHeroAdapter(UnitData UnitData, int CostumeMetaId, bool IsAwaken, UnitInfoData UnitInfo, bool IsGrayScale);
