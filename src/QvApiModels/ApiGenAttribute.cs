namespace QvApiModels;

/// <summary>Tells tools that generate a client what method to make of a server's handler. It does nothing at run time.</summary>
[AttributeUsage(AttributeTargets.Method)]
public sealed class ApiGenAttribute(string serviceName, string accessModifier, string methodName, bool sessionId, bool hmac) : Attribute
{
    public string ServiceName { get; } = serviceName;
    public string AccessModifier { get; } = accessModifier;
    public string MethodName { get; } = methodName;

    /// <summary>Whether the call carries the session.</summary>
    public bool SessionId { get; } = sessionId;

    /// <summary>Whether the call carries a checksum of its body.</summary>
    public bool Hmac { get; } = hmac;
}
