/*
 * Answers requests for full profiles and short chat profiles, and lets players change their
 * insignia. A full profile joins the person's own data with records that other features contribute
 * through the ProfileRecords list of the routes. Own profiles show all unlocked insignia, those of
 * others just what is worn.
 */
using LocalServer.People;
using QvApiModels.Achievement;
using QvApiModels.Endpoints;
using QvApiModels.ErrorCodes;
using QvApiModels.Member;
using QvMetaTable.Defines;

namespace LocalServer.Members;

/// <summary>What a player shows to others.</summary>
internal sealed class ProfileFeature : IFeature
{
    /// <summary>
    /// Counts the ids as sent, before repeated ones are dropped.
    /// </summary>
    private const int MostProfilesAsked = 200;

    public void Map(Routes routes)
    {
        routes.Map(MemberApi.GetLobby, call => new MemberLobbyResponse { Profile = ProfileOf(call, call.Player.Id) });
        routes.Map(MemberApi.GetProfile, call => new ProfileResponse { Profile = ProfileOf(call, call.Player.Id) });
        routes.Map(MemberApi.GetUserProfile, call => new ProfileResponse { Profile = ProfileOf(call, call.Path<long>(0)) });
        routes.Map(MemberApi.GetChatProfile, call => new ChatProfileResponse { ChatProfile = ChatProfileOf(call.People.Get(call.Query<long>("userId"))) });
        routes.Map(MemberApi.GetChatProfiles, ChatProfiles);
        routes.Map(MemberApi.ModifyInsignia, ChangeInsignia);
    }

    private static Profile ProfileOf(Call call, long userId)
    {
        Person person = call.People.Get(userId);
        Refusal.If(person.Account.State == User.STATE_DEL, QvErrorCode.ECM_USER_DELETED);
        // One dictionary is handed to each writer in turn, so a later writer replaces an earlier
        // entry of the same type.
        var records = new Dictionary<UserLogType, UserLog>();
        foreach (Action<Call, Person, Dictionary<UserLogType, UserLog>> writer in call.Realm.Routes.ProfileRecords) writer(call, person, records);
        // The log table decides which types appear: a type without a record gets an empty log, and
        // a record whose type has no row is left out. Two rows of one type would make ToDictionary
        // throw.
        return new Profile
        {
            Insignia = userId == call.Player.Id ? Insignias.Of(call.Player) : WornOnly(person.Account),
            User = person.ToUser(call.NowMs),
            BattlePowerTopHeroes = person.TopHeroes,
            TypeToUserLog = call.Tables.UserLogRepository.GetValues().ToDictionary(row => row.LogType.ToString(), row => records.GetValueOrDefault(row.LogType) ?? new UserLog()),
        };
    }

    /// <summary>
    /// Takes the ids straight from the account, without the correction that Insignias.Of makes, and
    /// leaves the unlocked lists empty rather than null.
    /// </summary>
    private static Insignia WornOnly(Account account) => new()
    {
        ThumbnailMetaId = account.ThumbnailId,
        FrameMetaId = account.FrameId,
        TitleMetaId = account.TitleId,
        FlagMetaId = account.FlagId,
        UnlockedThumbnailMetaIds = [],
        UnlockedFrameMetaIds = [],
        UnlockedTitleMetaIds = [],
        UnlockedFlagMetaIds = [],
    };

    private static ChatProfilesResponse ChatProfiles(Call call, ChatProfilesRequest request)
    {
        // A missing list is refused too, because comparing a null count gives false. An empty list
        // passes and gives an empty answer.
        Refusal.Unless(request.UserIds?.Count <= MostProfilesAsked, QvErrorCode.ECM_PROFILE_LIST_LIMIT_EXCEED);
        // Ids for which nobody is found are dropped, so the answer can be shorter than the request
        // and must be matched by UserId.
        return new ChatProfilesResponse { ChatProfiles = [.. request.UserIds.Distinct().Select(call.People.Find).OfType<Person>().Select(ChatProfileOf)] };
    }

    private static ChatProfile ChatProfileOf(Person person) => new() { UserId = person.UserId, Nickname = person.Nickname, Insignia = person.Insignia };

    private static InsigniaModifyResponse ChangeInsignia(Call call, InsigniaModifyRequest request)
    {
        // Wear refuses a mark that is not unlocked; Of then reads the insignia anew, so the answer
        // shows what was stored.
        Insignias.Wear(call.Player, request.ThumbnailMetaId, request.FrameMetaId, request.TitleMetaId, request.FlagMetaId);
        return new InsigniaModifyResponse { Insignia = Insignias.Of(call.Player) };
    }
}
