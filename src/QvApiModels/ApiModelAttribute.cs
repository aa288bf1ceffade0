namespace QvApiModels;

/// <summary>Tells tools that generate a client that a type crosses the wire. It does nothing at run time.</summary>
[AttributeUsage(AttributeTargets.Class | AttributeTargets.Struct | AttributeTargets.Parameter)]
public sealed class ApiModelAttribute : Attribute;
