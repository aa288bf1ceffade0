/*
 * Lists the POST endpoints to which a client logs the find-way mini-game, apart from those that
 * play it, each answered by a bare bool.
 */
using QvApiModels.Mission.ClientLog;

namespace QvApiModels.Endpoints;

public static partial class MissionApi
{
    public static readonly Endpoint<ClientFindWayPrepareRequest, bool> ClientFindWayPrepare =
        new("POST", "/mission/client/log/minigame/findway/prepare");

    public static readonly Endpoint<ClientFindWayUpdateRequest, bool> ClientFindWayUpdate =
        new("POST", "/mission/client/log/minigame/findway/update");
}
