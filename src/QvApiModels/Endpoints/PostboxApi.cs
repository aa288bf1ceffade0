/*
 * Describes the inbox calls: listing, checking for new mail, reading, receiving and deleting.
 * Single actions carry a request body, while the bulk ones carry none.
 */
using QvApiModels.Postbox;

namespace QvApiModels.Endpoints;

/// <summary>The endpoints of the inbox.</summary>
public static class PostboxApi
{
    public static readonly Endpoint<Nothing, ListResponse> List =
        new("GET", "/postbox/list");

    public static readonly Endpoint<Nothing, bool> CheckNew =
        new("GET", "/postbox/check-new", "lastReceivedSequence");

    public static readonly Endpoint<ReadRequest, ReadResponse> Read =
        new("POST", "/postbox/read");

    public static readonly Endpoint<ReceiveRequest, ReceiveResponse> Receive =
        new("POST", "/postbox/receive");

    /// <summary>
    /// A POST without a body, so the caller cannot name which messages are meant; DeleteMany works
    /// alike.
    /// </summary>
    public static readonly Endpoint<Nothing, ReceiveManyResponse> ReceiveMany =
        new("POST", "/postbox/receive-many");

    public static readonly Endpoint<DeleteRequest, DeleteResponse> Delete =
        new("POST", "/postbox/delete");

    public static readonly Endpoint<Nothing, DeleteManyResponse> DeleteMany =
        new("POST", "/postbox/delete-many");
}
