using LocalServer.Auth;
using LocalServer.People;
using QvApiModels.Auth;
using QvApiModels.Endpoints;
using QvApiModels.ErrorCodes;
using QvApiModels.Member;

namespace LocalServer.Members;

/// <summary>
/// Which game user belongs to which member of the sign-in platform. When an account that a player wants to link leads to another member already,
/// the platform tells that member's number. Nobody else can know it, so it is the right to see who plays there and to change places with them.
/// </summary>
internal sealed class PlatformMappingFeature : IFeature
{
    public void Map(Routes routes)
    {
        routes.Map(MemberApi.GetUserByVeskMemberId, FindUser);
        routes.Map(MemberApi.SwapVeskMappingUser, Swap);
        routes.Map<VeskMappingUserForwardRequest, bool>(MemberApi.ForwardVeskMappingUser, (_, _) => throw new Refusal(QvErrorCode.ECM_VESK_MAPPING_EXIST));
    }

    /// <summary>The one who would have to make room: of the player's own region, if the member plays there.</summary>
    private static UserResponse FindUser(Call call)
    {
        int region = Membership.All(call).First(entry => entry.Member.Has(call.Player)).Member.RegionOf(call.Player);
        Player? other = MemberOf(call, call.Path<long>(0))?.UserIdByRegion
            .OrderByDescending(user => user.Key == region)
            .Select(user => AuthFeature.FindLiving(call, user.Value))
            .FirstOrDefault(living => living != null);
        return new UserResponse { User = Population.Of(other ?? throw new Refusal(QvErrorCode.ECM_VESK_MAPPING_NOT_FOUND)).ToUser(call.NowMs) };
    }

    /// <summary>The other member leads to this player from now on. Whoever played there is not deleted, but has only the guest's way in, which ends here.</summary>
    private static bool Swap(Call call, VeskMappingUserSwapRequest request)
    {
        Membership? own = call.Find<Membership>(AuthFeature.KeyOfToken(request.VeskAccessToken)), other = MemberOf(call, request.ConflictVeskMember?.VeskMemberId ?? 0);

        // The answer to the first try may have been lost.
        if (other?.Has(call.Player) == true) return true;
        if (other == null || own?.Has(call.Player) != true) return false;

        int region = own.RegionOf(call.Player);
        if (other.UserIdByRegion.TryGetValue(region, out long replaced)) own.UserIdByRegion[region] = replaced;
        else own.UserIdByRegion.Remove(region);
        other.UserIdByRegion[region] = call.Player.Id;

        // The device forgets the guest's own way in. If this were lost with a power cut or a damaged file, nothing would lead to them.
        call.Changes.MustBeOnDisk = true;
        call.AfterCommit(call.Realm.KeepCopy);
        return true;
    }

    private static Membership? MemberOf(Call call, long number) => Membership.All(call).FirstOrDefault(entry => MemberKey.NumberOf(entry.Key) == number).Member;
}
