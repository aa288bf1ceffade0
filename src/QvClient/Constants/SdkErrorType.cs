namespace QvSdk.Constants;

/// <summary>The ways in which a call fails without the server having refused it.</summary>
public static class SdkErrorType
{
    /// <summary>An argument cannot be written into the address.</summary>
    public const int BAD_REQUEST = 1;

    /// <summary>No connection, a lost one, or the time-out.</summary>
    public const int WEB_REQUEST_NETWORK_ERROR = 1001;

    /// <summary>An error status that came without a refusal in an envelope.</summary>
    public const int WEB_REQUEST_HTTP_ERROR = 1002;

    /// <summary>The request could not be started.</summary>
    public const int WEB_REQUEST_FAIL = 1003;

    public const int HTTP_RESPONSE_EMPTY = 1004;
}
