namespace Game.Platform.Sponsors;

/// <summary>Why no answer of the service came.</summary>
public enum NetworkErrorType
{
    BAD_REQUEST = 1,
    CPS_SERVER_DOWN = 1000,
    WEB_REQUEST_NETWORK_ERROR = 1001,
    WEB_REQUEST_HTTP_ERROR = 1002,
    WEB_REQUEST_FAIL = 1003,
    HTTP_RESPONSE_EMPTY = 1004,
}
