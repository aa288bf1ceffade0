/*
 * Drives one test player through one advent season by way of the server's own API. At finds a
 * fitting season, moves the clock into it and equips the player; the other methods then build
 * requests or send them for that season's lobby. A march runs from Select through the fields in
 * ReachBoss to the raid in WinMarch, and each battle in it is prepared, fought with FightOn and
 * only then claimed. Player and season are the only things kept, so lobbies, bosses and troops are
 * read anew at each call.
 */
using LocalServer.Advent;
using LocalServer.Inventory;
using LocalServer.Postbox;
using LocalServer.Tests.Campaign;
using QvApiModels.Advent;
using QvApiModels.Endpoints;
using QvApiModels.Hero;
using QvApiModels.Inventory.Private;

namespace LocalServer.Tests.Advent;

/// <summary>A player with two troops, and the steps that they take in one season of the advent.</summary>
internal sealed class Marcher(TestPlayer player, AdventSeason season)
{
    public const int Invitations = 9100025;
    public const int Tokens = 9100007;
    public const int AncientCoins = 9100013;
    public const int Helper = 1;

    public TestPlayer Player => player;

    public AdventSeason Season => season;

    public int LobbyId => season.Row.Id;

    /// <summary>
    /// Keeps template ids from 7000 to 7999, since whole division by 1000 then gives 7. A letter
    /// sent twice is listed twice.
    /// </summary>
    public List<int> Mails => player.Look(inside => inside.State<MailState>().Letters.Select(letter => letter.TemplateId).Where(id => id / 1000 == 7).ToList());

    /// <summary>Somebody whose heroes can beat any boss. Sets the clock to an hour after a moment of the coming season of Madame Moth.</summary>
    /// <param name="isVisited">Whether it is one that comes late, so that Old Hush is there before it is over. Else she is alone.</param>
    public static async Task<Marcher> At(TestServer server, Func<AdventSeason, long> moment, bool isVisited = false)
    {
        // Both equality signs bind from the left, so the number's being a multiple of four is
        // compared with isVisited. If the next season were number 6, the candidates would be 6 to
        // 9, and a visited one could only be 8. First throws when none of the four fits.
        AdventSeason season = server.Inside(call => Enumerable.Range(AdventSeason.Next(call).Number, 4)
            .Select(number => new AdventSeason(call, number)).First(coming => coming.Row.Id == 1 && coming.Number % 4 == 0 == isVisited));
        // The clock moves before the player is made, so the account begins inside the season and
        // not before it.
        server.Clock.MoveTo(moment(season) + Calendar.Hour);
        TestPlayer player = (await server.NewPlayer()).SkipTo(CampaignSteps.LastStage);
        // Five heroes are added, 1006 to 1009 and 1003. With the five that a new player has, they
        // make the ten that two troops need.
        player.Arrange(inside => inside.Grant(
            TransactionReason.Test, [Goods.Currency(Invitations, 3), Goods.Helper(Helper), .. Enumerable.Range(1006, 4).Append(1003).Select(id => Goods.Hero(id))]));
        player.Arrange(inside =>
        {
            foreach (HeroInventoryUnitWithCostume hero in inside.Heroes.All) hero.Level = 60;
            inside.Heroes.Refresh();
        });
        return new Marcher(player, season);
    }

    public long Has(int currency) => player.Look(inside => inside.Bag.Currency(currency));

    /// <summary>
    /// Troop 0 is the first five heroes in the order of the inventory and troop 1 the next five. A
    /// higher number gives a short or empty deck and no exception.
    /// </summary>
    public Deck Troop(int number, int helperId = 0) => new()
    {
        HeroIds = player.Look(inside => inside.Heroes.All.Skip(number * 5).Take(5).Select(hero => hero.Id).ToList()),
        HelperId = helperId,
    };

    public async Task<List<AdventLobby>> Lobbies() => (await player.Send(HelperApi.GetLobby, new AdventLobbyRequest())).Lobbies!;

    public async Task<AdventLobby> Lobby() => (await Lobbies()).Find(lobby => lobby.Id == LobbyId)!;

    public async Task<AdventBossRaid> Boss() => (await player.Ask(HelperApi.GetField, LobbyId)).BossRaid!;

    /// <summary>
    /// The difficulty is an index from zero into the operations that the lobby offers at this
    /// moment, so the lobby is asked first.
    /// </summary>
    public async Task<SelectOperationResponse> Select(int difficulty = 0) =>
        await player.Send(HelperApi.SelectOperation, new SelectOperationRequest { AdventLobbyId = LobbyId, OperationId = (await Lobby()).OperationIds![difficulty] });

    public AdventFieldPrepareRequest Entry(int fieldId) => new() { AdventLobbyId = LobbyId, FieldId = fieldId, Deck = Troop(0) };

    public Task<AdventFieldResultResponse> ClaimWin(int fieldId, int troop = 0) =>
        player.Send(HelperApi.ResultField, new AdventFieldResultRequest { AdventLobbyId = LobbyId, FieldId = fieldId, IsClear = true, Deck = Troop(troop) });

    /// <summary>
    /// Wins every field of the chosen operation in the order given. The boss returned is the one
    /// from the answer to the selection, not read again after the fields.
    /// </summary>
    public async Task<AdventBossRaid> ReachBoss(int difficulty = 0)
    {
        SelectOperationResponse selected = await Select(difficulty);
        foreach (int fieldId in selected.Field!.SelectedFieldIds!)
        {
            await player.Send(HelperApi.PrepareField, Entry(fieldId));
            player.FightOn();
            await ClaimWin(fieldId);
        }

        return selected.BossRaid!;
    }

    public AdventRaidPrepareRequest Attack(AdventBossRaid boss, int troop, int helperId = 0) =>
        new() { AdventLobbyId = LobbyId, AdventBossListId = boss.BossListId, Deck = Troop(troop, helperId) };

    /// <summary>A result that names the boss as given, as a battle does whose last turn was not reported.</summary>
    public AdventRaidResultRequest Result(AdventBossRaid boss, bool isClear) =>
        new() { AdventLobbyId = LobbyId, IsClear = isClear, BossListId = boss.BossListId, BossId = boss.BossId, Level = boss.Level, Hp = boss.CurrentHp };

    /// <summary>
    /// Goes the whole way with the first troop alone. The result still carries the health that the
    /// boss had at the selection, and the win rests on isClear.
    /// </summary>
    public async Task<AdventRaidResultResponse> WinMarch(int difficulty)
    {
        AdventBossRaid boss = await ReachBoss(difficulty);
        await player.Send(HelperApi.PrepareRaid, Attack(boss, troop: 0));
        player.FightOn();
        return await player.Send(HelperApi.ResultRaid, Result(boss, isClear: true));
    }
}
