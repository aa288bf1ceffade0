namespace Game.Data;

/// <summary>Why there is no advert, by the numbers of the advert network.</summary>
public enum AdSeeErrorCode
{
    /// <summary>None was loaded since the last reward.</summary>
    ClearRequest = -2,
    Success = -1,
    ERROR_CODE_INTERNAL_ERROR = 0,
    ERROR_CODE_INVALID_REQUEST = 1,
    ERROR_CODE_NETWORK_ERROR = 2,
    ERROR_CODE_NO_FILL = 3,
    ERROR_AD_NULL = 4,
}
