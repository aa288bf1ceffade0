using LocalServer.Chat;
using LocalServer.Guild;
using LocalServer.Guild.Members;
using LocalServer.Inventory;
using LocalServer.People;
using QvApiModels.Chat.Enums;
using QvApiModels.Endpoints;
using QvApiModels.Guild;
using QvApiModels.Guild.Enums;
using static QvApiModels.ErrorCodes.QvErrorCode;
using static QvApiModels.Guild.Enums.GuildUserGrade;

namespace LocalServer.Tests.Guild;

/// <summary>Finding, founding, joining and leaving guilds, and who may do what in them.</summary>
public sealed class MembershipTests
{
    [Fact]
    public async Task A_beginner_finds_guilds_of_their_language_joins_one_and_must_wait_after_leaving()
    {
        await using TestServer server = await TestServer.Start();
        TestPlayer player = await server.NewRecruit();
        var offered = (await player.Ask(GuildApi.RecommendGuild, 2, 5)).Guilds!;
        Assert.Equal([2, 2, 2, 2, 2], offered.Select(guild => guild.Language));
        var chosen = offered.First(guild => guild.JoinType == GuildJoinType.AUTO);
        Assert.Contains((await player.Ask(GuildApi.SearchGuild, chosen.Name![..2], 20)).Guilds!, guild => guild.GuildId == chosen.GuildId);
        await player.Refused(ECG_JOIN_BATTLE_POWER_CHECK_FAIL, GuildApi.SendJoinGuild, new GuildIdRequest { GuildId = 1 });
        await player.Refused(ECG_GUILD_NOT_FOUND, GuildApi.SendJoinGuild, new GuildIdRequest { GuildId = 999 });
        await (await server.NewPlayer()).Refused(ECC_CONTENTSUNLOCK_FAIL_STAGE, GuildApi.SendJoinGuild, new GuildIdRequest { GuildId = chosen.GuildId });

        await player.Join(chosen.GuildId);
        SendJoinGuildResponse again = await player.Join(chosen.GuildId);
        Assert.Equal((CREW, chosen.MemberCount + 1), (again.GuildAndUser!.GuildUserGrade, again.Users!.Members!.Count));
        Assert.True(player.Look(inside => ChatRoom.IsOpenTo(inside, again.GuildAndUser.ChatChannelId!)));
        await player.Refused(ECG_ALREADY_HAS_GUILD, GuildApi.SendJoinGuild, new GuildIdRequest { GuildId = chosen.GuildId - 1 });

        GuildAndUser left = await player.Ask(GuildApi.WithdrawUser);
        Assert.Equal((GuilAndUserState.NotGuild, null, server.Clock.NowMs + Calendar.Day), (left.State, left.GuildId, left.AvailableJoinAt));
        Assert.False(player.Look(inside => ChatRoom.IsOpenTo(inside, again.GuildAndUser.ChatChannelId!)));
        await player.Refused(ECG_JOIN_LIMIT_BY_WITHDRAW, GuildApi.SendJoinGuild, new GuildIdRequest { GuildId = chosen.GuildId });
        server.Clock.Advance(TimeSpan.FromDays(1));
        Assert.Equal(SendJoinGuildResponse.DONE, (await player.Join(chosen.GuildId)).Result);
    }

    [Fact]
    public async Task A_made_up_manager_lets_an_applicant_in_after_a_while_and_only_one_does()
    {
        await using TestServer server = await TestServer.Start();
        TestPlayer player = await server.NewRecruit();
        long[] choosy = [.. (await player.Ask(GuildApi.RecommendGuild, 0, 100)).Guilds!.Where(guild => guild.JoinType == GuildJoinType.GRANT).Select(guild => guild.GuildId)];
        Assert.Equal(SendJoinGuildResponse.WAIT, (await player.Join(choosy[0])).Result);
        Assert.Equal(SendJoinGuildResponse.WAIT, (await player.Join(choosy[1])).Result);
        await player.Refused(ECG_DUPLICATED_JOIN_REQUEST, GuildApi.SendJoinGuild, new GuildIdRequest { GuildId = choosy[0] });

        server.Clock.Advance(TimeSpan.FromMinutes(5));
        await server.Restart();
        Assert.Equal(choosy[0], (await player.Ask(GuildApi.GetGuildAndUser)).GuildId);
        Assert.DoesNotContain((await player.Ask(GuildApi.GetGuild, choosy[1])).Users!.Members!, member => member.UserId == player.Id);
    }

    [Fact]
    public async Task Founding_takes_its_price_once_and_only_for_a_sound_guild()
    {
        await using TestServer server = await TestServer.Start();
        TestPlayer player = await server.NewRecruit();
        player.Give(Goods.Currency(Currencies.FreeDiamonds, 500));
        long before = player.Holds(Currencies.Diamonds);
        foreach (string? name in new[] { null, "A", "two words", "under_score", "Line\n", "SeventeenLetters1", "아홉글자는너무길다" })
            await player.Refused(ECG_INVALID_GUILD_NAME, GuildApi.CreateGuild, GuildSteps.Founding(name));
        await player.Refused(ECG_GUILD_NAME_CONFLICT, GuildApi.CreateGuild, GuildSteps.Founding("everBRIGHT"));

        CreateGuildRequest founding = GuildSteps.Founding("여덟글자는괜찮다");
        await player.Send(GuildApi.CreateGuild, founding);
        Assert.Equal(MANAGER, (await player.Send(GuildApi.CreateGuild, founding)).GuildAndUser!.GuildUserGrade);
        Assert.Equal(before - 200, player.Holds(Currencies.Diamonds));

        ModifyGuildRequest[] wrong = [new() { MarkId = 99 }, new() { BattlePower = -1 }, new() { Language = 99 }, new() { JoinType = (GuildJoinType)7 }];
        foreach (ModifyGuildRequest change in wrong) Assert.NotEqual(0, (await player.Try(GuildApi.ModifyGuild, change)).ResultCode);
        await player.Refused(EC_INVALID_REQUEST, GuildApi.ModifyGuild, new ModifyGuildRequest { Notice = new string('z', 201) });
        var changed = await player.Send(GuildApi.ModifyGuild, new ModifyGuildRequest { Notice = "Raid at nine" });
        Assert.Equal(("Raid at nine", "Hello!", 1), (changed.Notice, changed.Intro, changed.MarkId));

        await player.Ask(GuildApi.DestroyGuild);
        await player.Refused(ECG_GUILD_NOT_FOUND, GuildApi.GetGuild, default, changed.GuildId);
    }

    [Fact]
    public async Task Made_up_players_fill_a_new_guild_but_leave_room_and_belong_to_one_guild_each()
    {
        await using TestServer server = await TestServer.Start();
        (TestPlayer open, long openId) = await server.NewGuild();
        (TestPlayer choosy, _) = await server.NewGuild(GuildJoinType.GRANT);
        server.Clock.Advance(TimeSpan.FromMinutes(2));
        ListGuildUserMember newcomer = (await open.Ask(GuildApi.ListGuildUser, openId)).Members!.Single(member => member.UserId != open.Id);
        Assert.True(newcomer.IsLogin && newcomer.LastLogout > server.Clock.NowMs - (2 * Calendar.Minute));
        server.Clock.Advance(TimeSpan.FromMinutes(58));
        Assert.InRange((await open.Ask(GuildApi.ListGuildUser, openId)).Members!.Count, 5, 10);

        GuildUsers waiting = await choosy.Ask(GuildApi.ListGuildUser, "");
        Assert.Single(waiting.Members!);
        await choosy.Send(GuildApi.RejectJoinGuild, new JoinIdRequest { JoinId = waiting.Joinings![0].JoinId });
        GuildUsers after = await choosy.Send(GuildApi.AcceptJoinGuild, new JoinIdRequest { JoinId = waiting.Joinings[1].JoinId });
        Assert.Equal((2, waiting.Joinings.Count - 2), (after.Members!.Count, after.Joinings!.Count));

        server.Clock.Advance(TimeSpan.FromDays(400));
        Assert.Equal(18, (await open.Ask(GuildApi.GetGuild, "")).Guild!.MemberCount);
        List<long> everybody = server.Inside(call => Lodges.All(call).SelectMany(guild => guild.Members).Select(member => member.UserId).ToList());
        Assert.Equal(everybody.Count, everybody.Distinct().Count());
        await open.Refused(ECG_GUILD_IS_NOT_EMPTY, GuildApi.DestroyGuild, default);

        TestPlayer heir = await server.NewMember(openId);
        await server.NewMember(openId);
        await (await server.NewRecruit()).Refused(ECG_GUILD_IS_FULL, GuildApi.SendJoinGuild, new GuildIdRequest { GuildId = openId });
        await open.Ask(GuildApi.WithdrawUser);
        Assert.Equal(MANAGER, (await heir.Ask(GuildApi.GetGuildAndUser)).GuildUserGrade);
    }

    [Theory]
    [InlineData(LocalChannelCode.KR)]
    [InlineData(LocalChannelCode.CN)]
    public async Task Guests_who_speak_the_language_of_a_new_guild_come_from_further_away(LocalChannelCode language)
    {
        await using TestServer server = await TestServer.Start();
        (TestPlayer founder, long guildId) = await server.NewGuild();
        await founder.Send(GuildApi.ModifyGuild, new ModifyGuildRequest { Language = (int)language });
        server.Clock.Advance(TimeSpan.FromDays(2));
        List<ListGuildUserMember> guests = (await founder.Ask(GuildApi.ListGuildUser, guildId)).Members!.FindAll(member => member.UserId != founder.Id);

        Assert.InRange(guests.Count(guest => Nicknames.Suits(Crowd.PlaceOf(guest.UserId), Tongues.Of(language))), guests.Count / 2, guests.Count);
        Assert.All(guests, guest => Assert.InRange(guest.BattlePower, founder.Look(inside => inside.Heroes.Power) / 2, founder.Look(inside => inside.Heroes.Power) * 3));
    }

    /// <summary>A player's guild and one that was left are stored as an older game had seated them: with people from all guilds around.</summary>
    [Fact]
    public async Task Mates_whom_an_update_seats_elsewhere_stay_and_are_in_no_other_guild()
    {
        await using TestServer server = await TestServer.Start();
        TestPlayer player = await server.NewMember();
        await (await server.NewMember(GuildSteps.Beginners - 1)).Ask(GuildApi.WithdrawUser);
        long[] mates = server.Inside(call =>
        {
            long[] mixed = [.. Lodges.All(call).TakeLast(10).SelectMany(guild => guild.MadeUpMembers().TakeLast(2)).Select(member => member.UserId)];
            Lodge own = call.Find<Lodge>(GuildSteps.Beginners)!;
            own.Members = [own.FindMember(player.Id)!, .. mixed.Select((userId, index) => new Lodge.Member { UserId = userId, Grade = index == 0 ? MANAGER : CREW })];
            return mixed;
        });

        Assert.Equal(mates.Append(player.Id).Order(), (await player.Ask(GuildApi.ListGuildUser, "")).Members!.Select(member => member.UserId).Order());
        List<Lodge> all = server.Inside(Lodges.All);
        Assert.Distinct(all.SelectMany(guild => guild.Members).Select(member => member.UserId));
        Assert.All(all, guild => Assert.True(guild.Members.Count >= 5 && guild.Members.Exists(member => member.Grade == MANAGER), guild.Name));
    }

    [Fact]
    public async Task Newcomers_are_announced_when_they_come_and_talk_only_from_then_on()
    {
        await using TestServer server = await TestServer.Start();
        (TestPlayer founder, long guildId) = await server.NewGuild();
        await founder.Send(ChatApi.JoinLocalChannel, new() { Code = LocalChannelCode.EN });
        await founder.Ask(ChatApi.ListLatestMessage, $"guild-{guildId}", "");
        server.Clock.Advance(TimeSpan.FromHours(14));
        List<ListGuildUserMember> members = (await founder.Ask(GuildApi.ListGuildUser, guildId)).Members!;
        var lines = server.Inside(call => new ChatRoom(call, $"guild-{guildId}").Messages.ToList());

        var cameAt = lines.Where(line => line.MessageType == ChatMessageType.SYSTEM).ToDictionary(line => line.UserId, line => line.CreatedAt);
        Assert.Equal(members.Count, cameAt.Values.Distinct().Count());
        var said = lines.FindAll(line => line.MessageType == ChatMessageType.TEXT);
        Assert.NotEmpty(said);
        Assert.All(said, line => Assert.True(line.CreatedAt > cameAt[line.UserId]));
        Assert.Equal(said.Count, said.Select(line => line.CreatedAt).Distinct().Count());
        Assert.All(said, line => Assert.True(members.Single(member => member.UserId == line.UserId) is var speaker && (speaker.IsLogin || speaker.LastLogout >= line.CreatedAt)));
    }

    [Fact]
    public async Task Each_grade_has_its_rights_and_no_more()
    {
        await using TestServer server = await TestServer.Start();
        (TestPlayer manager, long guildId) = await server.NewGuild();
        var crew = new List<TestPlayer>();
        for (int i = 0; i < 5; i++) crew.Add(await server.NewMember(guildId));
        (TestPlayer commander, TestPlayer plain) = (crew[0], crew[4]);
        foreach (TestPlayer each in crew.Take(3)) await manager.Send(GuildApi.GradeGuildUser, Grade(COMMANDER), each.Id);

        (int Code, TestPlayer Actor, TestPlayer Target, GradeGuildUserRequest Request)[] refused =
        [
            (ECG_COMMANDER_IS_FULL, manager, plain, Grade(COMMANDER)),
            (ECG_GUILD_GRADE_SAME_ID_ERROR, manager, manager, Grade(CREW)),
            (ECG_NO_PERMISSION, manager, plain, Grade(MANAGER)),
            (ECG_NO_PERMISSION, commander, plain, Grade(MANAGER, handsOver: true)),
            (ECG_NO_PERMISSION, commander, crew[1], Grade(CREW)),
            (ECG_NO_PERMISSION, plain, crew[3], Grade(COMMANDER, handsOver: true)),
            (ECM_USER_NOT_FOUND, manager, await server.NewMember(), Grade(COMMANDER)),
        ];
        foreach ((int code, TestPlayer actor, TestPlayer target, GradeGuildUserRequest request) in refused)
            await actor.Refused(code, GuildApi.GradeGuildUser, request, target.Id);
        await commander.Refused(ECG_NO_PERMISSION, GuildApi.KickGuildUser, default, crew[1].Id);
        await commander.Refused(ECG_NO_PERMISSION, GuildApi.KickGuildUser, default, manager.Id);
        await commander.Refused(ECG_NO_PERMISSION, GuildApi.ModifyGuild, new ModifyGuildRequest { MarkId = 2 });
        await plain.Refused(ECG_NO_PERMISSION, GuildApi.ModifyGuild, new ModifyGuildRequest { Notice = "Mine" });

        await commander.Ask(GuildApi.KickGuildUser, crew[3].Id);
        Assert.True((await crew[3].Ask(GuildApi.GetGuildAndUser)) is { State: GuilAndUserState.NotGuild, HasKicked: true, AvailableJoinAt: null });
        await crew[3].Send(GuildApi.ModifyGuildUser, new ModifyGuildUserRequest { KickIsViewed = true });
        Assert.False((await crew[3].Ask(GuildApi.GetGuildAndUser)).HasKicked);

        await commander.Send(GuildApi.GradeGuildUser, Grade(COMMANDER, handsOver: true), plain.Id);
        var grades = (await manager.Send(GuildApi.GradeGuildUser, Grade(MANAGER, handsOver: true), plain.Id)).Members!.ToDictionary(row => row.UserId, row => row.Grade);
        Assert.Equal((CREW, CREW, MANAGER), (grades[manager.Id], grades[commander.Id], grades[plain.Id]));

        static GradeGuildUserRequest Grade(GuildUserGrade grade, bool handsOver = false) => new() { UserGrade = grade, IsDelegate = handsOver };
    }

    [Fact]
    public async Task An_applicant_who_found_another_guild_is_gone_and_outsiders_see_no_applicants()
    {
        await using TestServer server = await TestServer.Start();
        (TestPlayer manager, long guildId) = await server.NewGuild(GuildJoinType.GRANT);
        TestPlayer applicant = await server.NewRecruit();
        Assert.Empty((await applicant.Join(guildId)).Users!.Joinings!);
        var decision = new JoinIdRequest { JoinId = (await manager.Ask(GuildApi.ListGuildUser, guildId)).Joinings!.Single().JoinId };

        await applicant.Join(GuildSteps.Beginners);
        await applicant.Refused(ECG_NO_PERMISSION, GuildApi.AcceptJoinGuild, decision);
        await manager.Refused(ECG_ALREADY_HAS_GUILD, GuildApi.AcceptJoinGuild, decision);
        await manager.Refused(ECG_JOIN_REQUEST_NOT_FOUND, GuildApi.AcceptJoinGuild, new JoinIdRequest { JoinId = -1 });

        // Another officer may have refused somebody who still stands on the manager's list.
        await (await server.NewRecruit()).Join(guildId);
        var refused = new JoinIdRequest { JoinId = (await manager.Ask(GuildApi.ListGuildUser, guildId)).Joinings!.Single().JoinId };
        await manager.Send(GuildApi.RejectJoinGuild, refused);
        await manager.Refused(ECG_JOIN_REQUEST_NOT_FOUND, GuildApi.AcceptJoinGuild, refused);
    }

    [Fact]
    public async Task An_invitation_opens_a_closed_guild_to_the_invited_alone()
    {
        await using TestServer server = await TestServer.Start();
        (TestPlayer manager, long guildId) = await server.NewGuild(GuildJoinType.INVITE);
        TestPlayer guest = await server.NewRecruit(), stranger = await server.NewRecruit();
        long inviteId = InviteFeature.IdOf(guildId, guest.Id);
        await guest.Refused(ECG_GUILD_CANNOT_GET_JOIN_REQUEST, GuildApi.SendJoinGuild, new GuildIdRequest { GuildId = guildId });
        await manager.Ask(GuildApi.SendInviteGuild, guest.Id);
        await manager.Ask(GuildApi.CancelInviteGuild, inviteId);
        await guest.Refused(ECG_INVITE_NOT_FOUND, GuildApi.AcceptInviteGuild, default, inviteId);

        await manager.Ask(GuildApi.SendInviteGuild, guest.Id);
        await stranger.Refused(ECG_INVITE_NOT_FOUND, GuildApi.AcceptInviteGuild, default, inviteId);
        await stranger.Refused(ECG_NOT_HAS_GUILD, GuildApi.CancelInviteGuild, default, inviteId);
        await guest.Ask(GuildApi.ConfirmInviteGuild, inviteId);
        Assert.Equal(guildId, (await guest.Ask(GuildApi.AcceptInviteGuild, inviteId)).GuildAndUser!.GuildId);

        long madeUp = server.Inside(call => Enumerable.Range(0, Crowd.Size).Select(Crowd.IdOf).First(id => Lodges.IdOfUser(call, id) == 0));
        await manager.Ask(GuildApi.SendInviteGuild, madeUp);
        server.Clock.Advance(TimeSpan.FromHours(1));
        Assert.Equal(new[] { manager.Id, guest.Id, madeUp }, (await manager.Ask(GuildApi.ListGuildUser, "")).Members!.Select(member => member.UserId).Order());
    }
}
