using QvApiModels.Chat;
using QvApiModels.Member;

namespace Game.Features.Chat;

/// <content>Whom the player does not want to hear, and who the others are.</content>
public sealed partial class ChatManager
{
    public IReadOnlyList<Responses.BlackListUser> BlackList { get; private set; } = [];

    /// <summary>Who these players are, as the chat shows them.</summary>
    public static async Task<IReadOnlyList<ChatProfile>> GetChatProfilesAsync(IEnumerable<long> userIds)
    {
        List<long> wanted = [.. userIds.Where(static id => id > 0).Distinct()];
        if (wanted.Count == 0) return [];
        return (await Client.Member.GetChatProfilesAsync(wanted)).ChatProfiles ?? [];
    }

    public bool ContainsBlackList(long userId) => BlackList.Any(user => user.UserId == userId);

    public async Task AddBlacklist(Profile profile) =>
        SetBlackList(await Client.Chat.AddAsync(profile.User!.UserId, profile.User.Level));

    public async Task ReleaseBlacklist(long userId) => SetBlackList(await Client.Chat.RemoveAsync(userId));

    private async Task ReadBlackList() => BlackList = (await Client.Chat.GetAsync()).BlackList ?? [];

    private void SetBlackList(Responses.BlackListResponse answer)
    {
        BlackList = answer.BlackList ?? [];
        Refresh();
    }
}
