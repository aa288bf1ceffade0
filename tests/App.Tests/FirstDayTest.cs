using LocalServer.Inventory;
using QvApiModels.Auth;
using QvApiModels.Common;
using QvApiModels.Guild;
using QvApiModels.Member;
using QvApiModels.Store;
using CampaignDeck = QvApiModels.Campaign.Deck;
using Client = QvSdk.QvClient;

namespace App.Tests;

/// <summary>A newcomer's first day, through the game's own client against the program itself, with nothing given but what the game gives.</summary>
public sealed class FirstDayTest : IDisposable
{
    private const int FirstStage = 2000001, StagesToTheTavern = 4, StagesToTheGuild = 29, RegularDraw = 4200001, WithTickets = 1, EnglishSpeaking = 1, Lunchbox = 9200411;

    /// <summary>The program has the machine's clock, and believes nobody who wins without a single move.</summary>
    private static readonly TimeSpan TimeOfAMove = TimeSpan.FromSeconds(0.6);

    private readonly RunningProgram _program = new();
    private Client _client = null!;
    private Books _books = null!;

    private static string NewId => Guid.NewGuid().ToString();

    [Fact]
    public async Task A_newcomer_plays_until_there_is_a_guild_to_join_and_the_books_balance()
    {
        await _program.Start();
        long userId = await Register();
        await CollectMail();
        await PlayStages(FirstStage, StagesToTheTavern);
        await DrawHeroes();
        for (int stage = FirstStage + StagesToTheTavern; stage < FirstStage + StagesToTheGuild; stage++)
        {
            await LevelTheWeakest();
            await PlayStages(stage, 1);
        }

        await JoinAGuild();
        await Shop();
        await CollectMissions();
        await CollectMail(mustHoldSomething: false);
        Assert.Equal(_books.Lines, (await Books.Fetch(_client)).Lines);

        _program.Kill();
        await _program.Start();
        _client = await _program.SignIn("newcomer");
        await StartUpChain.Run(_client, userId);
        Assert.Equal(_books.Lines, (await Books.Fetch(_client)).Lines);
        Assert.Equal(FirstStage + StagesToTheGuild, (await _client.Campaign.GetCurrentClearedStageAsync()).CurrentClearedStage!.NextStageId);
        Assert.Equal(GuilAndUserState.InGuild, (await _client.Guild.GetGuildAndUserAsync()).State);
        Assert.Empty(_program.Errors);
    }

    public void Dispose() => _program.Dispose();

    private async Task<long> Register()
    {
        _client = _program.NewClient();
        Assert.Empty((await _client.Auth.LoginAsync("newcomer")).Users!);
        LoginResponse login = await _client.Auth.LoginAsync("newcomer", QvApiModels.Auth.StoreType.Android, "1.0.0", 0, "{}");
        Assert.Equal(User.STATE_REG, login.User!.State);
        await StartUpChain.Run(_client, login.User.UserId);
        _books = await Books.Fetch(_client);
        Assert.Equal(User.STATE_OK, (await _client.Member.RegisterAsync("Newcomer", 0)).User!.State);
        return login.User.UserId;
    }

    private async Task CollectMail(bool mustHoldSomething = true)
    {
        var mail = await _client.Postbox.ReceiveManyAsync();
        if (mustHoldSomething) Assert.NotEmpty(mail.Acquires!);
        _books.Apply(mail.Consumes, mail.Acquires);
    }

    private async Task PlayStages(int first, int count)
    {
        var troop = (await _client.Hero.ListWithCostumeAsync()).Heroes!.OrderByDescending(hero => hero.BattlePower).Take(5).ToList();
        var deck = new CampaignDeck { HeroIds = troop.ConvertAll(hero => hero.Id) };
        for (int stage = first; stage < first + count; stage++)
        {
            await EatIfHungry();
            await _client.Campaign.PrepareStageAsync(deck, troop.ConvertAll(hero => hero.UnitMetaId), stage, NewId);
            await Task.Delay(TimeOfAMove);
            var won = await _client.Campaign.ClearStageAsync(deck, stage, NewId);
            Assert.NotEmpty(won.ClearAcquires!);
            _books.Apply(null, won.ClearAcquires, won.LevelUpAcquires);
        }
    }

    private async Task EatIfHungry()
    {
        const int AnyStagesPrice = 10;
        if ((await _client.Inventory.CurrentMonoApAsync(Currencies.CampaignEnergy)).ApItem!.Count >= AnyStagesPrice) return;
        var eaten = await _client.Inventory.UseAsync(NewId, (await _client.Inventory.GetItemAsync(Lunchbox)).Id, 1);
        _books.Apply(eaten.Consumes, eaten.Acquires);
    }

    private async Task DrawHeroes()
    {
        bool isSale = (await _client.Tavern.GetListAsync()).IsHeroGachaSale;
        var drawn = await _client.Tavern.HeroGachaAsync(NewId, RegularDraw, WithTickets, 10, isSale);
        Assert.Equal(10, drawn.Acquires!.Count(card => card.Type == TransactionItemType.Hero || card.ReasonType == TransactionItemType.Hero));
        _books.Apply(drawn.Consumes, drawn.Acquires);
    }

    private async Task LevelTheWeakest()
    {
        var hero = (await _client.Hero.ListWithCostumeAsync()).Heroes!.OrderByDescending(hero => hero.BattlePower).Take(5).MinBy(hero => hero.Level)!;
        var raised = await _client.Hero.LevelUpAsync(hero.Id, 1);
        Assert.Equal(hero.Level + 1, raised.NewLevel);
        _books.Apply(raised.Consumes, raised.Acquires);
    }

    private async Task JoinAGuild()
    {
        var guilds = (await _client.Guild.RecommendGuildAsync(EnglishSpeaking, 10)).Guilds!;
        SendJoinGuildResponse joined = await _client.Guild.SendJoinGuildAsync(guilds.First(guild => guild.JoinType == QvApiModels.Guild.Enums.GuildJoinType.AUTO).GuildId);
        Assert.Equal(SendJoinGuildResponse.DONE, joined.Result);
        await _client.Chat.SendAsync(joined.GuildAndUser!.ChatChannelId, QvApiModels.Chat.Enums.ChatMessageType.TEXT, "Hello, everybody!");
    }

    private async Task Shop()
    {
        Stock cheap = (await _client.Store.DisplayAsync(ShopType.Normal)).Stocks!.First(stock => stock.CurrenyAmount <= Affordable(stock.CurrencyId));
        PurchaseResponse bought = await _client.Store.PurchaseAsync(ShopType.Normal, cheap.GoodsCurrencyId, cheap.ProductSlot, NewId);
        Assert.Equal(cheap.CurrenyAmount, bought.Consumes!.Sum(paid => paid.Amount));
        _books.Apply(bought.Consumes, bought.Acquires);

        long Affordable(int currency) => _books.Currency(currency == Currencies.Diamonds ? Currencies.FreeDiamonds : currency);
    }

    private async Task CollectMissions()
    {
        var done = (await _client.Mission.GetAchievementListAsync()).Achievements!.FindAll(achievement => achievement.Achieved && !achievement.Rewarded);
        Assert.NotEmpty(done);
        foreach (var achievement in done) _books.Apply(null, (await _client.Mission.ReceiveAchievementRewardAsync(achievement.Id, NewId)).Rewards);
        var missions = await _client.Mission.ReceiveDailyMissionRewardAsync(NewId, getAll: true, null);
        Assert.True(missions.SeasonPoint > 0);
        _books.Apply(null, missions.Received);
    }
}
