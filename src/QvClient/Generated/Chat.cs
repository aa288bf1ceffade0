/*
 * Covers the block list, the channel lists, local channels and sending. Values go either as
 * endpoint arguments through CallAsync or as a body through SendAsync, as the endpoint's type
 * demands. The class holds neither the joined channel nor the block list; callers keep what the
 * answers tell them.
 */
using QvApiModels.Chat;
using QvApiModels.Chat.Enums;
using QvApiModels.Endpoints;

namespace QvSdk.Generated;

/// <summary>Calls the endpoints of chat channels, messages and the block list.</summary>
public sealed partial class Chat(QvClientImpl client)
{
    public Task<Responses.BlackListResponse> GetAsync() => client.CallAsync(ChatApi.Get);

    /// <summary>
    /// The user id travels in the body here, but as an endpoint argument in RemoveAsync.
    /// </summary>
    public Task<Responses.BlackListResponse> AddAsync(long userId, int level) =>
        client.SendAsync(ChatApi.Add, new() { UserId = userId, Level = level });

    public Task<Responses.BlackListResponse> RemoveAsync(long blackListUserId) => client.CallAsync(ChatApi.Remove, blackListUserId);

    /// <summary>
    /// All channel ids share one string, which is passed on as it is; joining them is the caller's
    /// part.
    /// </summary>
    public Task<Responses.ListTabResponse> ListTabAsync(string? channelIds, int count) => client.CallAsync(ChatApi.ListTab, channelIds, count);

    public Task<Responses.EnteredGroupChannelsResponse> EnteredGroupListAsync() => client.CallAsync(ChatApi.EnteredGroupList);

    /// <summary>
    /// A null channelNumber stays null in the body; no number is chosen here.
    /// </summary>
    public Task<Responses.LocalChannel> JoinLocalChannelAsync(LocalChannelCode code, int? channelNumber, bool manual) =>
        client.SendAsync(ChatApi.JoinLocalChannel, new() { Code = code, ChannelNumber = channelNumber, Manual = manual });

    public Task<Responses.LocalChannel> ExitLocalChannelAsync() => client.CallAsync(ChatApi.ExitLocalChannel);

    public Task<List<LocalChannelCode>> GetLocalChannelCodesAsync() => client.CallAsync(ChatApi.GetLocalChannelCodes);

    public Task<List<Responses.LocalChannel>> GetLocalChannelsAsync(LocalChannelCode code) => client.CallAsync(ChatApi.GetLocalChannels, code);

    /// <summary>
    /// The inner call is the client's method of the same name, so this does not recurse.
    /// </summary>
    public Task<Responses.ChatMessage> SendAsync(string? channelId, ChatMessageType messageType, string? message) =>
        client.SendAsync(ChatApi.Send, new() { ChannelId = channelId, MessageType = messageType, Message = message });

    /// <summary>
    /// Addresses a user instead of a channel, so no channel id is needed beforehand.
    /// </summary>
    public Task<Responses.ChatMessage> SendToUserAsync(long userId, ChatMessageType messageType, string? message) =>
        client.SendAsync(ChatApi.SendToUser, new() { UserId = userId, MessageType = messageType, Message = message });
}
