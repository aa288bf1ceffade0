/*
 * Lists, reads, collects and deletes posts through the shared client. Calls for a single post send
 * its id in a request object, while the bulk calls send nothing.
 */
using QvApiModels.Endpoints;
using QvApiModels.Postbox;

namespace QvSdk.Generated;

/// <summary>Calls the endpoints of the inbox.</summary>
public sealed class Postbox(QvClientImpl client)
{
    public Task<ListResponse> ListAsync() => client.CallAsync(PostboxApi.List);

    public Task<bool> CheckNewAsync(long lastReceivedSequence) => client.CallAsync(PostboxApi.CheckNew, lastReceivedSequence);

    public Task<ReadResponse> ReadAsync(long postId) => client.SendAsync(PostboxApi.Read, new() { PostId = postId });

    public Task<ReceiveResponse> ReceiveAsync(long postId) => client.SendAsync(PostboxApi.Receive, new() { PostId = postId });

    /// <summary>
    /// No ids are sent, so the caller cannot choose which posts are collected and has to learn it
    /// from the answer.
    /// </summary>
    public Task<ReceiveManyResponse> ReceiveManyAsync() => client.CallAsync(PostboxApi.ReceiveMany);

    public Task<DeleteResponse> DeleteAsync(long postId) => client.SendAsync(PostboxApi.Delete, new() { PostId = postId });

    public Task<DeleteManyResponse> DeleteManyAsync() => client.CallAsync(PostboxApi.DeleteMany);
}
