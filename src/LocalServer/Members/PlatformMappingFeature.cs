using LocalServer.People;
using QvApiModels.Endpoints;
using QvApiModels.ErrorCodes;
using QvApiModels.Member;

namespace LocalServer.Members;

/// <summary>
/// Which game user belongs to which member of the sign-in platform. The desktop signs in guests only: a member's id is that of their
/// user, and is theirs for good. No platform can vouch that a caller owns another member too, so no mapping ever moves.
/// </summary>
internal sealed class PlatformMappingFeature : IFeature
{
    public void Map(Routes routes)
    {
        routes.Map(MemberApi.GetUserByVeskMemberId, FindUser);
        routes.Map(MemberApi.SwapVeskMappingUser, Swap);
        routes.Map<VeskMappingUserForwardRequest, bool>(MemberApi.ForwardVeskMappingUser, (_, _) => throw new Refusal(QvErrorCode.ECM_VESK_MAPPING_EXIST));
    }

    private static UserResponse FindUser(Call call) =>
        new() { User = Population.Of(call.FindPlayer(call.Path<long>(0)) ?? throw new Refusal(QvErrorCode.ECM_VESK_MAPPING_NOT_FOUND)).ToUser(call.NowMs) };

    private static bool Swap(Call call, VeskMappingUserSwapRequest request) =>
        request.ConflictVeskMember?.VeskMemberId == call.Player.Id ? true : throw new Refusal(QvErrorCode.ECM_VESK_MAPPING_NOT_FOUND);
}
