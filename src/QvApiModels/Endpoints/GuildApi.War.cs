using QvApiModels.Guild.War;

namespace QvApiModels.Endpoints;

public static partial class GuildApi
{
    public static readonly Endpoint<BattlePrepareRequest, BattlePrepareResponse> PrepareWarBattle =
        new("POST", "/guild/war/battle/prepare");

    public static readonly Endpoint<BattleUpdateRequest, BattleUpdateResponse> UpdateWarBattle =
        new("POST", "/guild/war/battle/update");

    public static readonly Endpoint<BattleResultRequest, BattleResultResponse> ResultWarBattle =
        new("POST", "/guild/war/battle/result");

    public static readonly Endpoint<Nothing, WarResponse> GetWar =
        new("GET", "/guild/war/");

    public static readonly Endpoint<Nothing, WarRecordResponse> GetWarRecord =
        new("GET", "/guild/war/record", "guildId");

    public static readonly Endpoint<Nothing, WarOpponentStatusResponse> GetStatus =
        new("GET", "/guild/war/opponent-status", "opponentUserId");

    public static readonly Endpoint<Nothing, WarAttackerDecksResponse> AttackerDecks =
        new("GET", "/guild/war/attacker-decks", "defenceUserId");

    public static readonly Endpoint<Nothing, bool> AttackerReturn =
        new("GET", "/guild/war/attacker-return", "defenceUserId");

    public static readonly Endpoint<Nothing, WarDefenderDecksResponse> DefenderDecks =
        new("GET", "/guild/war/defender-decks");

    public static readonly Endpoint<WarDefenderDeckUpdateRequest, WarDefenderDeckResponse> UpdateDefenderDeck =
        new("POST", "/guild/war/defender-deck");

    public static readonly Endpoint<WarResultRequest, WarResultResponse> GetWarEndResult =
        new("POST", "/guild/war/result");

    public static readonly Endpoint<Nothing, WarBattleFieldResponse> GetWarBattleField =
        new("GET", "/guild/war/battlefield/info");

    public static readonly Endpoint<Nothing, WarVictoryPointRankResponse> GetWarRanks =
        new("GET", "/guild/war/battlefield/ranks");

    public static readonly Endpoint<Nothing, WarParticipationRecordResponse> GetWarParticipants =
        new("GET", "/guild/war/battlefield/participants");
}
