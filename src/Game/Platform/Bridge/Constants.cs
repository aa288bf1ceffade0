namespace Game.Platform.Bridge;

/// <summary>The vocabulary of the platform: names, keys and numbers that stand in its messages.</summary>
public static partial class Constants
{
    /// <summary>The scene object that receives the platform's messages.</summary>
    public const string ZORLAPLUS_OBJECT = "ZorlaPlus";

    public static readonly string RESPONSE_SUCCESS = Response(ResponseCode.SUCCESS);
    public static readonly string RESPONSE_LOGIC_FAIL = Response(ResponseCode.LOGIC_FAIL);
    public static readonly string RESPONSE_TIMEOUT = Response(ResponseCode.TIMEOUT);
    public static readonly string RESPONSE_HTTP_FAIL = Response(ResponseCode.HTTP_STATUS_FAIL);
    public static readonly string RESPONSE_USER_CANCEL = Response(ResponseCode.USER_CANCEL);
    public static readonly string RESPONSE_PERMISSION_REQUIRED = Response(ResponseCode.PERMISSION_REQUIRED);

    private static string Response(ResponseCode code)
    {
        var answer = new Dictionary<string, object> { ["response_code"] = (int)code };
        if (code != ResponseCode.SUCCESS) answer["result_msg"] = code.ToString();
        return JSON.ToJson(answer);
    }
}
