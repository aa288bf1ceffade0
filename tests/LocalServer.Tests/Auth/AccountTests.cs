/*
 * Checks the life of an account from its first login to its erasure, each test on a server of its
 * own. A login with a secret creates an account or finds the one that belongs to it, and Register
 * then gives that account its name. Tests that need time to pass move the server's clock to the
 * moment that the server itself named. Refusals are checked by their exact error code.
 */
using LocalServer.People;
using LocalServer.Tests.Guild;
using QvApiModels.Auth;
using QvApiModels.Endpoints;
using QvApiModels.ErrorCodes;
using QvApiModels.Guild;
using QvApiModels.Guild.Enums;
using QvApiModels.Member;

namespace LocalServer.Tests.Auth;

public sealed class AccountTests
{
    [Fact]
    public async Task A_newcomer_registers_once_and_finds_the_same_account_again()
    {
        await using TestServer server = await TestServer.Start();
        TestPlayer player = await server.Login("a long secret");
        Assert.Equal(User.STATE_REG, (await player.Ask(MemberApi.GetLobby)).Profile!.User!.State);
        await player.Send(MemberApi.Register, new RegisterRequest { Nickname = "등불지기" });
        // The same name sent again is accepted, as when an answer was lost, while another name is
        // refused because the account is registered by then.
        await player.Send(MemberApi.Register, new RegisterRequest { Nickname = "등불지기" });
        await player.Refused(QvErrorCode.ECM_USER_INVALID_STATE, MemberApi.Register, new RegisterRequest { Nickname = "Other" });

        TestPlayer again = await server.Login("a long secret");

        // The second login has ended the first session, so the older client is turned away
        // although nobody logged out.
        await player.Refused(QvErrorCode.ECA_INVALID_SESSIONID, MemberApi.GetLobby, default);
        UserRegion user = Assert.Single((await again.Send(AuthApi.UserList, new LoginCharactersRequest { AccessToken = "a long secret" })).Users!);
        Assert.Equal((player.Id, "등불지기", User.STATE_OK), (user.UserId, user.Nickname, user.State));
        Assert.Equal(5, (await again.Ask(HeroApi.ListWithCostume)).Heroes!.Count);
        // The comma after the 1 belongs to the search, for without it template ids such as 10 or
        // 12 would match too. Single also shows that the repeated registration sent no second
        // letter.
        Assert.Single((await again.Ask(PostboxApi.List)).List!, mail => mail.Message!.Contains("\"templateId\":1,", StringComparison.Ordinal));
        await again.Ask(AuthApi.Logout);
        await again.Refused(QvErrorCode.ECA_INVALID_SESSIONID, MemberApi.GetLobby, default);
    }

    [Fact]
    public async Task No_secret_stands_in_the_file()
    {
        await using TestServer server = await TestServer.Start();
        TestPlayer player = await server.Login("a long secret");
        await server.Restart();

        string stored = await File.ReadAllTextAsync(server.DatabaseFile);

        // Shows that the file holds account data at all. Without this the two checks below would
        // also pass on an empty file.
        Assert.Contains("UserIdByRegion", stored, StringComparison.Ordinal);
        Assert.DoesNotContain("a long secret", stored, StringComparison.Ordinal);
        Assert.DoesNotContain(player.SessionId, stored, StringComparison.Ordinal);
    }

    /// <summary>An account that a guest wants to link leads to somebody else already, and the guest stays.</summary>
    [Fact]
    public async Task Two_members_change_places_once_and_only_by_the_number_that_the_platform_tells()
    {
        await using TestServer server = await TestServer.Start();
        TestPlayer old = await server.Login("old"), guest = await server.Login("guest");
        await old.Send(MemberApi.Register, new RegisterRequest { Nickname = "Juno" });
        // The number is derived from the secret alone, so the test can work it out without asking
        // the server.
        long number = MemberKey.NumberOf(MemberKey.Of("old"));
        Assert.Equal("Juno", (await guest.Ask(MemberApi.GetUserByVeskMemberId, number)).User!.Nickname);
        // The user id in the game is no substitute for the member number.
        await guest.Refused(QvErrorCode.ECM_VESK_MAPPING_NOT_FOUND, MemberApi.GetUserByVeskMemberId, default, old.Id);

        // Neither a number that is one too high nor the token of the very member named may swap
        // anything. Both answer false instead of an error, and the login after them shows that the
        // old account is still in its place.
        Assert.False(await guest.Send(MemberApi.SwapVeskMappingUser, Swap("guest", number + 1)));
        Assert.False(await guest.Send(MemberApi.SwapVeskMappingUser, Swap("old", number)));
        Assert.Equal(old.Id, (await server.Login("old")).Id);

        // The second request is answered with true as well but must not swap back, or the two
        // logins below would find the accounts in their first places.
        for (int attempt = 0; attempt < 2; attempt++) Assert.True(await guest.Send(MemberApi.SwapVeskMappingUser, Swap("guest", number)));
        Assert.Equal((guest.Id, old.Id), ((await server.Login("old")).Id, (await server.Login("guest")).Id));

        static VeskMappingUserSwapRequest Swap(string token, long number) =>
            new() { VeskAccessToken = token, ConflictVeskMember = new ConflictVeskMember { VeskMemberId = number } };
    }

    [Fact]
    public async Task A_name_must_be_well_formed_and_free()
    {
        await using TestServer server = await TestServer.Start();
        await (await server.Login("first")).Send(MemberApi.Register, new RegisterRequest { Nickname = "Taken" });
        TestPlayer player = await server.Login("second");

        // The bounds lie just outside what is accepted further down: seventeen Latin letters
        // against sixteen, and nine Hangul syllables against eight wide characters. The single 𠮷
        // takes two UTF-16 units and is still too short, so units are not what the minimum counts.
        // The last two names hold characters that cannot be seen.
        foreach (string? name in (string?[])[null, "x", "seventeenletters1", "아홉글자이름이에요", "𠮷", "a b", "a_b", "<b>hi</b>", "Ada\uFE0F", "\u3164\u3164"])
            await player.Refused(QvErrorCode.ECM_INVALID_NICKNAME, MemberApi.Register, new RegisterRequest { Nickname = name });
        // A name counts as taken if it differs only in case or in full-width letters, or if it
        // belongs to one of the crowd. The crowd's name is kept below nine units so that its
        // length cannot be the reason for the refusal.
        foreach (string name in (string[])["tAKEN", "Ｔａｋｅｎ", Enumerable.Range(0, Crowd.Size).Select(Nicknames.Of).First(name => name.Length < 9)])
            await player.Refused(QvErrorCode.ECM_DUPLICATED_NICKNAME, MemberApi.Register, new RegisterRequest { Nickname = name });
        // Each name serves as its own secret too, because an account can register only one name.
        foreach (string name in (string[])["sixteenlettersok", "𠮷田", "一〇八", "𠮷𠮷𠮷𠮷𠮷𠮷𠮷𠮷"])
            await (await server.Login(name)).Send(MemberApi.Register, new RegisterRequest { Nickname = name });
    }

    [Fact]
    public async Task Leaving_can_be_taken_back_for_a_week()
    {
        await using TestServer server = await TestServer.Start();
        TestPlayer player = await server.Login("secret");
        await player.Send(MemberApi.Register, new RegisterRequest { Nickname = "Leaver" });
        await player.Ask(MemberApi.Unregister);
        Assert.Equal(User.STATE_OK, (await player.Ask(MemberApi.CancelUnregister)).User!.State);

        // Leaving again after the cancellation gives a new deadline. The clock stops exactly on
        // it, so that instant already counts as expired.
        server.Clock.MoveTo((await player.Ask(MemberApi.Unregister)).User!.DelExpireAt);
        TestPlayer reborn = await server.Login("secret");

        Assert.NotEqual(player.Id, reborn.Id);
        // The old name is free again, or this would be refused as a duplicate.
        await reborn.Send(MemberApi.Register, new RegisterRequest { Nickname = "Leaver" });
    }

    [Fact]
    public async Task Who_leaves_and_never_comes_back_is_gone_for_the_others_after_a_week()
    {
        await using TestServer server = await TestServer.Start();
        (TestPlayer leaver, long guildId) = await server.NewGuild(isPublic: false);
        TestPlayer heir = await server.NewMember(guildId);
        server.Clock.MoveTo((await leaver.Ask(MemberApi.Unregister)).User!.DelExpireAt);

        // Somebody else arrives after the deadline, while the leaver never sends another request.
        await server.NewPlayer();
        ListGuildUserMember left = Assert.Single((await heir.Ask(GuildApi.ListGuildUser, guildId)).Members!);
        // Single shows that the leaver is off the list, and the grade that the guild has passed to
        // the member who remained.
        Assert.Equal((heir.Id, GuildUserGrade.MANAGER), (left.UserId, left.Grade));
    }
}
