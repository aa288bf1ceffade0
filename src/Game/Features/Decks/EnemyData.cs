using Game.Ui.Tooltips;
using QvMetaTable.Tables;

namespace Game.Features.Decks;

/// <summary>A monster of the stage.</summary>
public sealed record EnemyData(MonsterData MonsterData, bool IsBoss, MonsterInfoData MonsterInfo);
