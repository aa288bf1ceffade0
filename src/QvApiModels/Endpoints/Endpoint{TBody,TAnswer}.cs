namespace QvApiModels.Endpoints;

/// <summary>An endpoint with the records that it takes and gives; <see cref="Nothing"/> stands where it has none.</summary>
public sealed record Endpoint<TBody, TAnswer>(string Verb, string Path, params string[] Query) : Endpoint(Verb, Path, Query)
{
    public override Type BodyType => typeof(TBody);

    public override Type AnswerType => typeof(TAnswer);

    public override string ToString() => base.ToString();
}
