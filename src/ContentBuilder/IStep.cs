namespace ContentBuilder;

/// <summary>
/// One kind of content, such as atlases or tables. It only lists its jobs; the builder runs those whose inputs changed,
/// all of them side by side. To add a kind, write a class in <c>Steps</c> and name it in <see cref="Builder.AllSteps"/>.
/// </summary>
internal interface IStep
{
    IEnumerable<Job> Plan(ContentFolder content);
}
