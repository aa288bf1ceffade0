using QvApiModels.Advent.ClientLog;

namespace QvApiModels.Endpoints;

public static partial class HelperApi
{
    public static readonly Endpoint<ClientAdventFieldPrepareRequest, bool> ClientAdventFieldPrepare =
        new("POST", "/advent/client/log/advent/field/prepare");

    public static readonly Endpoint<ClientAdventFieldUpdateRequest, bool> ClientAdventFieldWave =
        new("POST", "/advent/client/log/advent/field/wave");

    public static readonly Endpoint<ClientAdventFieldResultRequest, bool> ClientAdventFieldResult =
        new("POST", "/advent/client/log/advent/field/result");

    public static readonly Endpoint<ClientAdventRaidPrepareRequest, bool> ClientAdventRaidPrepare =
        new("POST", "/advent/client/log/advent/raid/prepare");

    public static readonly Endpoint<ClientAdventRaidUpdateRequest, bool> ClientAdventRaidUpdate =
        new("POST", "/advent/client/log/advent/raid/update");

    public static readonly Endpoint<ClientAdventRaidResultRequest, bool> ClientAdventRaidResult =
        new("POST", "/advent/client/log/advent/raid/result");
}
