using System.Text.Json;
using LocalServer.Inventory;
using LocalServer.People;
using QvApiModels.Auth;
using QvApiModels.Endpoints;
using QvApiModels.ErrorCodes;
using QvApiModels.Inventory.Private;
using QvApiModels.Member;
using QvMetaTable.Defines;
using QvMetaTable.Tables;

namespace LocalServer.Auth;

/// <summary>Signing in and out. The platform's access token is the player's secret: an unknown one begins a new account.</summary>
internal sealed class AuthFeature : IFeature
{
    private const int MaxTokenLength = 4096;
    private const int MaxRegion = 99;

    /// <summary>All ids stay below those of the made-up players.</summary>
    private const int WorldsApart = 90_000;
    private const long IdsPerWorld = 10_000;

    /// <summary>Retries come within minutes. Nearly every call keeps an answer, so weeks of them would swell the file.</summary>
    private const long AnswersKeptFor = 2 * Calendar.Day;

    public void Map(Routes routes)
    {
        routes.Map(AuthApi.UserList, ListCharacters).WithoutSession();
        routes.Map(AuthApi.Login, Login).WithoutSession();
        routes.Map(AuthApi.Logout, Logout);
    }

    public static string KeyOfToken(string? accessToken)
    {
        Refusal.Unless(accessToken?.Length is > 0 and <= MaxTokenLength, QvErrorCode.EC_INVALID_REQUEST, "The access token is missing or too long.");
        return MemberKey.Of(accessToken);
    }

    private static LoginCharactersResponse ListCharacters(Call call, LoginCharactersRequest request)
    {
        var users = new List<UserRegion>();
        foreach ((int region, long id) in call.Find<Membership>(KeyOfToken(request.AccessToken))?.UserIdByRegion ?? [])
        {
            if (FindLiving(call, id) is not { Account: var account }) continue;
            users.Add(new UserRegion
            {
                UserId = id,
                Region = region,
                Nickname = account.Nickname,
                ThumbnailMetaId = account.ThumbnailId,
                Level = account.Level,
                Exp = account.Exp,
                State = account.State,
                CurrentTime = call.NowMs,
                LastLoginAt = account.LastLoginAt,
                LastLogoutAt = account.LastLogoutAt,
                DelExpireAt = account.DeleteAt,
                CreatedAt = account.CreatedAt,
            });
        }

        return new LoginCharactersResponse { Users = users };
    }

    private static LoginResponse Login(Call call, LoginRequest request)
    {
        Refusal.If(request.StoreType is { } store && !Enum.IsDefined(store), QvErrorCode.ECA_INVALID_STORE_TYPE);
        Refusal.If(request.Region is < 0 or > MaxRegion, QvErrorCode.EC_UNKOWN_REGION_TYPE);
        Dictionary<int, long> characters = call.World<Membership>(KeyOfToken(request.AccessToken)).UserIdByRegion;
        Player player = call.Player = FindLiving(call, characters.GetValueOrDefault(request.Region)) ?? Create(call);
        characters[request.Region] = player.Id;

        // Who has asked to leave mostly does not come back, and the others should not have to wait for that.
        foreach ((long id, _) in call.Every<Account>()) FindLiving(call, id);

        // The tables may have changed since the last time.
        player.Heroes.Refresh();
        Keepsakes.TurnInSurplus(player);

        // Whoever was cut off asks for the answers of the last visit, however long ago that was.
        long lastVisit = player.Account.LastLoginAt;
        player.Account.LastLoginAt = call.NowMs;
        player.Account.StoreName = StoreOf(request.ExtraInfo);
        call.AfterCommit(() => call.Realm.Database.ForgetAnswers(player.Id, lastVisit - AnswersKeptFor));
        return new LoginResponse
        {
            SessionId = Sessions.Open(player),
            User = Population.Of(player).ToUser(call.NowMs),
            Maintenance = new Maintenance(),
            ServiceMaintenances = [],
        };
    }

    private static string? StoreOf(string? extraInfo)
    {
        try
        {
            return extraInfo == null ? null : JsonSerializer.Deserialize<Dictionary<string, string>>(extraInfo)?.GetValueOrDefault(LoginRequest.StoreInfo);
        }
        catch (JsonException)
        {
            return null;
        }
    }

    private static void Logout(Call call)
    {
        string key = call.Player.Account.SessionKey!;
        call.Player.Account.LastLogoutAt = call.NowMs;
        Sessions.Close(call.Player);
        call.AfterCommit(() => call.Realm.Push.Dismiss(key, notice: null));
    }

    /// <summary>The player, unless the time to take back their wish to leave has run out.</summary>
    public static Player? FindLiving(Call call, long id)
    {
        Player? player = call.FindPlayer(id);
        if (player?.Account.State == User.STATE_DEL_REQ && player.Account.DeleteAt <= call.NowMs)
        {
            foreach (Action<Player> listener in call.Realm.Routes.OnErased) listener(player);
            Sessions.Close(player);
            (player.Account.State, player.Account.Nickname) = (User.STATE_DEL, User.NoName);
        }

        return player?.Account.State == User.STATE_DEL ? null : player;
    }

    private static Player Create(Call call)
    {
        WorldState world = call.World<WorldState>();
        if (world.FoundedAt == 0) (world.FoundedAt, world.LastUserId) = (call.NowMs, call.Dice.Between(1, WorldsApart) * IdsPerWorld);
        long id = ++world.LastUserId;
        call.World<Account>(id).CreatedAt = call.NowMs;
        Player player = call.FindPlayer(id)!;
        player.Reached(QuestObject.UserLevel, player.Level);
        player.Grant(TransactionReason.InventoryInitItem, Enum.GetValues<StartingSettingType>().SelectMany(call.Tables.StartingSettingRepository.Get).Select(GoodsOf));
        return player;

        Goods GoodsOf(StartingSettingData row) => row.Category switch
        {
            StartingSettingType.Hero => Goods.Hero(row.Id),
            StartingSettingType.Item => Goods.Item(row.Id, row.Amount),
            StartingSettingType.Currency => Goods.Currency(row.Id, row.Amount),
            // Energies begin full; the table can only ask for more.
            _ => Goods.Energy(row.Id, Math.Max(0, row.Amount - player.Energies.Count(row.Id))),
        };
    }
}
