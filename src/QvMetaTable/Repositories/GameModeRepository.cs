using QvMetaTable.Base;
using QvMetaTable.Defines;
using QvMetaTable.Tables;

namespace QvMetaTable.Repositories;

/// <summary>What the battle modes cost and allow.</summary>
public sealed class GameModeRepository : QvDictRepository<GameModeData, GameMode>
{
    public override string TableFileName => "game_mode_data";

    protected override GameMode KeySelector(GameModeData row) => row.GameMode;

    protected override string KeyLabel => "GameMode";

    /// <summary>The first mode that is paid with this currency.</summary>
    public GameModeData? GetDataToCurrencyId(int currencyId) => GetValues().FirstOrDefault(mode => mode.CurrencyId == currencyId);
}
