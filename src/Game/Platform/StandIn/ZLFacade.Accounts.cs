using System.Globalization;
using System.Text.Json;
using Game.Services.Network;
using Game.Services.Texts;
using Game.Shell;
using Game.Ui;
using QvApiModels.Auth;
using QvEngine;
using QvSdk;
using static Game.Platform.Bridge.Constants;

namespace Game.Platform.StandIn;

/// <content>Members, and the accounts of providers that lead to them.</content>
internal sealed partial class ZLFacade
{
    private const string GuestProvider = "GUEST";

    /// <summary>As many as the window has room for, beside the key for a new one.</summary>
    private const int MostAccounts = 4;

    /// <summary>The sign-in service's own words for an account that is gone, and for one that belongs to somebody else.</summary>
    private const string UserNotFound = "17011";
    private const string UsedByAnother = "17025";

    private static readonly Dictionary<string, string> ListOfProvider = new()
    {
        ["PLAYGAME"] = "pg_google_list",
        ["GAMECENTER"] = "gc_apple_list",
        ["FB"] = "facebook_list",
        ["APPLE"] = "apple_list",
        ["GOOGLE"] = "google_list",
    };

    private static long Now => DateTimeOffset.UtcNow.ToUnixTimeMilliseconds();

    private Seat Seat => Device.SeatAt(ServerLink.Stranger);

    private Member? SignedInGuest => Device.Find(Seat.SignedIn) is { Links.Count: 0 } guest ? guest : null;

    /// <summary>What the game's server learns of a member.</summary>
    private static string TokenOf(Member member) => ServerLink.Stranger is { } server ? member.TokenFor(server) : member.Token;

    /// <summary>
    /// A guest who has not signed out stays the same one, and takes the account that is chosen, unless it has a player already. One who made room for
    /// others only waits for the next guest.
    /// </summary>
    private object? SignIn(string id, string provider)
    {
        Member? guest = SignedInGuest;
        if (provider == GuestProvider) return Welcome(id, Callbacks.ON_LOGIN, guest ?? Device.Find(Seat.WaitingGuest), provider, account: null);

        ChooseAccount(provider, account =>
        {
            if (account is null) Cancel(id, Callbacks.ON_LOGIN_FAIL);
            else if (OwnerOf(provider, account) is not { } owner) Welcome(id, Callbacks.ON_LOGIN, guest, provider, account);
            else if (guest is null) Welcome(id, Callbacks.ON_LOGIN, owner, provider, account);
            else AskWhoPlaysOn(id, guest, owner, provider, account);
        });
        return null;
    }

    /// <summary>Nobody could sign in as the guest again, so the player says whether to give them up.</summary>
    private void AskWhoPlaysOn(string id, Member guest, Member owner, string provider, string account)
    {
        const int OtherPlayer = 2;
        string name = NameOf(provider, account[(provider.Length + 1)..]);
        PlatformSheet.Open("Platform/Guest", sheet =>
        {
            sheet.Say("Platform_Guest_Title", "Platform_Guest_Text", name);
            sheet.Offer(LocalText.GetSystemString("Platform_Guest_Keep"), name);
        }, choice =>
        {
            if (choice == PlatformSheet.NoChoice) Cancel(id, Callbacks.ON_LOGIN_FAIL);
            else if (choice == OtherPlayer) Welcome(id, Callbacks.ON_LOGIN, owner, provider, account);
            else Welcome(id, Callbacks.ON_LOGIN, guest, GuestProvider, account: null);
        });
    }

    private object? SignInAgain(string id) => Device.Find(Seat.SignedIn) is { } member
        ? Welcome(id, Callbacks.ON_LOGIN, member, member.Links.Keys.FirstOrDefault(GuestProvider), account: null)
        : Answer(id, Callbacks.ON_LOGIN_FAIL, Failure(ResponseCode.LOGIC_FAIL, UserNotFound, "ERROR_USER_NOT_FOUND"));

    private string SignInFromCache(string id)
    {
        SignInAgain(id);
        return Seat.SignedIn == 0 ? "" : Seat.SignedIn.ToString(CultureInfo.InvariantCulture);
    }

    private object? Link(string id, string provider)
    {
        if (Device.Find(Seat.SignedIn) is not { } member || !ListOfProvider.ContainsKey(provider)) return Refuse(id, Callbacks.ON_LINK_FAIL);
        ChooseAccount(provider, account =>
        {
            if (account is null)
            {
                Cancel(id, Callbacks.ON_LINK_FAIL);
            }
            else if (OwnerOf(provider, account) is { } owner && owner.Id != member.Id)
            {
                var conflict = new Dictionary<string, string>
                {
                    // The game's server knows no device's numbers, but finds the member by this one.
                    ["member_id"] = MemberKey.NumberOf(MemberKey.Of(TokenOf(owner))).ToString(CultureInfo.InvariantCulture),
                    ["provider_user_srl"] = owner.Id.ToString(CultureInfo.InvariantCulture),
                    ["provider_sns_srl"] = account,
                    ["provider_sns"] = provider,
                };
                Answer(id, Callbacks.ON_LINK_FAIL, Failure(ResponseCode.LOGIC_FAIL, UsedByAnother, "ERROR_CREDENTIAL_ALREADY_IN_USE", ("conflict_list", new[] { conflict })));
            }
            else
            {
                Welcome(id, Callbacks.ON_LINK, member, provider, account);
            }
        });
        return null;
    }

    private object? Unlink(string id, string provider)
    {
        if (Device.Find(Seat.SignedIn) is not { } member || !member.Links.Remove(provider)) return Refuse(id, Callbacks.ON_UNLINK_FAIL);
        _device.Save();
        return Answer(id, Callbacks.ON_UNLINK, Success(new Dictionary<string, object?> { ["firebase_info"] = LinksOf(member, ""), ["link_list"] = LinksOf(member, "") }));
    }

    private object? SignOut(string id)
    {
        Change(_ => Seat.SignedIn = 0);
        return id == "" ? null : Answer(id, Callbacks.ON_LOGOUT, Success(true));
    }

    /// <summary>Others may come in. Nobody could sign in as the guest again, so they are kept.</summary>
    private object? MakeRoom()
    {
        if (SignedInGuest is { } guest) Seat.WaitingGuest = guest.Id;
        return SignOut("");
    }

    /// <summary>The member stays known: they may play on other servers.</summary>
    private object? Leave(string id)
    {
        Change(_ => Seat.SignedIn = 0);
        return Answer(id, Callbacks.ON_LEAVE, Success(true));
    }

    private Member? OwnerOf(string provider, string account) => Device.Members.Find(member => member.Links.GetValueOrDefault(provider) == account);

    /// <summary>Signs a member in, a new one when there is none yet, and remembers them for the next start.</summary>
    private object? Welcome(string id, string method, Member? member, string provider, string? account)
    {
        if (member is null)
        {
            member = new Member { Id = ++Device.LastMemberId, Nation = NativeUtil.Nation, CreatedAt = Now };
            Device.Members.Add(member);
        }

        if (account is not null) member.Links[provider] = account;
        (Seat.SignedIn, member.LastSignInAt) = (member.Id, Now);
        if (Seat.WaitingGuest == member.Id) Seat.WaitingGuest = 0;

        // A player whose token is not kept would lose everything with the end of the program.
        if (!_device.Save())
            return Answer(id, method + "Fail", Failure(ResponseCode.UNKNOWN, ((int)ErrorCode.API_ERR_EXEC).ToString(CultureInfo.InvariantCulture), nameof(ErrorCode.API_ERR_EXEC)));

        bool isGuest = member.Links.Count == 0;
        return Answer(id, method, Success(new Dictionary<string, object?>
        {
            ["member"] = new Dictionary<string, object?>
            {
                ["member_id"] = member.Id,
                ["is_guest_login"] = isGuest,
                ["reg_nation"] = member.Nation,
                ["anonymous_yn"] = isGuest ? "Y" : "N",
                ["crt_dt"] = member.CreatedAt,
                ["recent_login_dt"] = member.LastSignInAt,
            },
            ["firebase_info"] = LinksOf(member, provider),
            ["unreg_status"] = "",
            ["access_token"] = TokenOf(member),
            ["is_guest_login"] = isGuest,
        }));
    }

    private static object? Cancel(string id, string method) =>
        Answer(id, method, Failure(ResponseCode.USER_CANCEL, ((int)ResponseCode.USER_CANCEL).ToString(CultureInfo.InvariantCulture), nameof(ResponseCode.USER_CANCEL)));

    private static Dictionary<string, object?> LinksOf(Member member, string provider)
    {
        var links = new Dictionary<string, object?> { ["provider_user_srl"] = member.Id.ToString(CultureInfo.InvariantCulture), ["sign_in_provider"] = provider };
        foreach (var (type, list) in ListOfProvider) links[list] = member.Links.TryGetValue(type, out string? account) ? new[] { account } : Array.Empty<string>();
        return links;
    }

    private static string NameOf(string provider, string number) => $"{PlatformService.GetSnsProviderFromType(provider).GetName()} {number}";

    /// <summary>Lets the player pick one of this computer's accounts of a provider, or make another. No choice is null.</summary>
    private void ChooseAccount(string provider, Action<string?> done)
    {
        int known = Device.Accounts.GetValueOrDefault(provider);
        var choices = Enumerable.Range(1, known).Select(number => NameOf(provider, number.ToString(CultureInfo.InvariantCulture))).ToList();
        if (known < MostAccounts) choices.Add(LocalText.GetSystemString("Platform_Accounts_New"));
        PlatformSheet.Open("Platform/Accounts", sheet =>
        {
            sheet.Say("Platform_Accounts_Title", "Platform_Accounts_Text");
            sheet.Offer([.. choices]);
            for (int number = 1; number <= known; number++)
                if (OwnerOf(provider, AccountOf(provider, number)) is { } owner) _ = NamePlayer(sheet, number, owner);
        }, choice =>
        {
            if (choice > known) Device.Accounts[provider] = choice;
            done(choice == PlatformSheet.NoChoice ? null : AccountOf(provider, choice));
        });
    }

    private static string AccountOf(string provider, int number) => string.Create(CultureInfo.InvariantCulture, $"{provider}-{number}");

    /// <summary>Writes who plays by an account behind its name, as soon as the game's server tells it. Without an answer the number has to do.</summary>
    private static async Task NamePlayer(PlatformSheet sheet, int choice, Member member)
    {
        var configuration = GameService.Instance.CDNConfig;
        if (configuration.GetServerName() == "" || configuration.GetServerInfo() is not { } server) return;
        try
        {
            var players = (await new QvClient(server.Domain, server.Chat, null, QvSdk.LogLevel.WARN).Auth.LoginAsync(TokenOf(member))).Users ?? [];
            var latest = players.Where(static player => !string.IsNullOrEmpty(player.Nickname)).MaxBy(static player => player.LastLoginAt);
            if (latest != null && sheet != null) sheet.Explain(choice, UIUtils.ToNameWithLevel(latest.Nickname, latest.Level));
        }
        catch (Exception fault) when (fault is QvSdkException or JsonException)
        {
            Log.Info($"Nobody says who plays by the account: {fault.Message}");
        }
    }
}
