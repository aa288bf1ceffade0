namespace QvApiModels.Endpoints;

/// <summary>The body of a request that has none, and the answer of an endpoint whose envelope has no value.</summary>
public readonly record struct Nothing;
